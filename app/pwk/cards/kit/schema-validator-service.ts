import { Injectable } from '@angular/core';
import { Ajv, type ValidateFunction } from 'ajv';
import type { JsonSchema } from '../../model/schema-field';
import { AllCardModels } from '../../model/card-model-registry';

/** Checks what a card stores against the schema of its model. For development. */
@Injectable({ providedIn: 'root' })
export class SchemaValidatorService {
  private readonly ajv = new Ajv();
  private readonly schemas = new Map<string, JsonSchema>();
  /** Compiled at a card's first check. */
  private readonly validators = new Map<string, ValidateFunction>();

  constructor() {
    for (const { componentName, jsonSchema } of AllCardModels) this.schemas.set(componentName, jsonSchema);
  }

  /** Null when the value fits. */
  validate(cardName: string, value: unknown): unknown {
    const schema = this.schemas.get(cardName);
    if (!schema) return `No such card ${cardName}`;
    const validator = this.validators.get(cardName) ?? this.ajv.compile(schema);
    this.validators.set(cardName, validator);
    return validator(value) ? null : validator.errors;
  }
}
