import type { AbstractControl, FormGroup } from '@angular/forms';
import type { Subscription } from 'rxjs';

export interface ConditionalFieldsMapping {
  controlConditionalFieldsMappingSet: readonly {
    controlingFieldName: string;
    conditionalFieldName: string;
    /** The answer that enables the conditional field. */
    displayCondition: unknown;
  }[];
}

export interface ConditionalFieldsGlob {
  controlConditionalFieldsGlobSet: readonly {
    controlingFieldNameSet: readonly string[];
    conditionalFieldName: string;
    /** Reads the controls themselves: the form's value is not up to date yet while a control reports its change. */
    displayCondition: () => boolean;
  }[];
}

/**
 * Fields that apply only with certain answers are disabled otherwise, which takes them out of the stored answers. With
 * `keep` false this is decided once, from the answers as they are; else at every change, until the subscriptions end.
 */
export function bindConditionalFieldsMapping(fields: ConditionalFieldsMapping, form: FormGroup, keep = true) {
  return fields.controlConditionalFieldsMappingSet.flatMap((entry) =>
    bind(form, entry.controlingFieldName, entry.conditionalFieldName, keep, (answer) => {
      const value = isYesNo(answer) ? answer.yesNo : answer;
      return value === entry.displayCondition;
    }),
  );
}

export function bindConditionalFieldsGlob(fields: ConditionalFieldsGlob, form: FormGroup, keep = true) {
  return fields.controlConditionalFieldsGlobSet.flatMap((entry) =>
    entry.controlingFieldNameSet.flatMap((name) =>
      bind(form, name, entry.conditionalFieldName, keep, entry.displayCondition),
    ),
  );
}

function bind(
  { controls }: FormGroup,
  controlingName: string,
  conditionalName: string,
  keep: boolean,
  isEnabled: (answer: unknown) => boolean,
): Subscription[] {
  const controling: AbstractControl | undefined = controls[controlingName];
  const conditional: AbstractControl | undefined = controls[conditionalName];
  if (!controling || !conditional) {
    throw new Error('the controling and/or the conditional formControl is undefined');
  }
  const decide = (answer: unknown) => (isEnabled(answer) ? conditional.enable() : conditional.disable());
  if (keep) return [controling.valueChanges.subscribe(decide)];
  decide(controling.value);
  return [];
}

const isYesNo = (answer: unknown): answer is { yesNo: unknown } =>
  typeof answer === 'object' && answer !== null && 'yesNo' in answer;
