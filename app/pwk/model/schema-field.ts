import { EthnicityCode, EyeColorCode, HairColorCode, memberNames } from './enumerations';
import { isPlainObject } from './raw-input';

export type JsonSchema = Readonly<Record<string, unknown>>;

/** How one key of a card's stored answers looks, and what it holds while the card is empty. */
export abstract class SchemaField<Value = unknown> {
  abstract get jsonSchema(): JsonSchema;
  /** A fresh value at every reading: it becomes part of a payload. */
  abstract get empty(): Value;

  /**
   * The stored value, with an empty one wherever a record or list is missing or stands in the wrong place. What a text
   * or number says is left to the answer that reads it. `onFault` hears of each change.
   */
  mend(stored: unknown, onFault: () => void): unknown {
    return typeof stored === 'object' && stored !== null ? this.replace(onFault) : stored;
  }

  protected replace(onFault: () => void): Value {
    onFault();
    return this.empty;
  }
}

/** Nobody has so many names, children or addresses, and no page could show more. */
const longestList = 200;

export type FieldValue<Field> = Field extends SchemaField<infer Value> ? Value : never;
export type SchemaFields = Readonly<Record<string, SchemaField>>;
export type RecordValue<Fields> = { [Key in keyof Fields]: FieldValue<Fields[Key]> };

export const NullableStringSchema: JsonSchema = { type: ['null', 'string'] };

export class StringField extends SchemaField<string | null> {
  readonly jsonSchema = NullableStringSchema;
  constructor(readonly empty: string | null = null) {
    super();
  }
}

export class BooleanField extends SchemaField<boolean | null> {
  readonly jsonSchema: JsonSchema = { enum: [true, false, null] };
  constructor(readonly empty: boolean | null = null) {
    super();
  }
}

export class EnumField<Name extends string> extends SchemaField<Name | null> {
  readonly jsonSchema: JsonSchema;
  readonly empty: Name | null = null;
  constructor(names: readonly Name[]) {
    super();
    this.jsonSchema = { enum: [...names, null] };
  }
}

export class GenderField extends EnumField<'Male' | 'Female' | 'male' | 'female'> {
  constructor() {
    super(['Male', 'Female', 'male', 'female']);
  }
}

export class EyeColorField extends EnumField<keyof typeof EyeColorCode> {
  constructor() {
    super(memberNames(EyeColorCode));
  }
}

export class HairColorField extends EnumField<keyof typeof HairColorCode> {
  constructor() {
    super(memberNames(HairColorCode));
  }
}

export class EthnicityField extends EnumField<keyof typeof EthnicityCode> {
  constructor() {
    super(memberNames(EthnicityCode));
  }
}

export class ArrayField<Value> extends SchemaField<Value[]> {
  constructor(private readonly child: SchemaField<Value>) {
    super();
  }

  get jsonSchema(): JsonSchema {
    return { type: 'array', items: this.child.jsonSchema };
  }

  get empty(): Value[] {
    return [];
  }

  override mend(stored: unknown, onFault: () => void): unknown {
    if (!Array.isArray(stored)) return this.replace(onFault);
    if (stored.length > longestList) onFault();
    return stored.slice(0, longestList).map((item) => this.child.mend(item, onFault));
  }
}

export function recordSchema(fields: SchemaFields): JsonSchema {
  const properties = Object.fromEntries(Object.entries(fields).map(([key, field]) => [key, field.jsonSchema]));
  return { type: 'object', properties, required: Object.keys(fields), additionalProperties: false };
}

export function emptyRecord<Fields extends SchemaFields>(fields: Fields): RecordValue<Fields> {
  const entries = Object.entries(fields).map(([key, field]) => [key, field.empty]);
  return Object.fromEntries(entries) as RecordValue<Fields>;
}

export class ObjectField<Fields extends SchemaFields> extends SchemaField<RecordValue<Fields>> {
  constructor(private readonly children: Fields) {
    super();
  }

  get jsonSchema(): JsonSchema {
    return recordSchema(this.children);
  }

  get empty(): RecordValue<Fields> {
    return emptyRecord(this.children);
  }

  /** Keys that are missing stay so: their questions were switched off. */
  override mend(stored: unknown, onFault: () => void): unknown {
    if (!isPlainObject(stored)) return this.replace(onFault);
    const mended = Object.entries(stored).map(([key, value]) => [
      key,
      Object.hasOwn(this.children, key) ? this.children[key]!.mend(value, onFault) : value,
    ]);
    return Object.fromEntries(mended);
  }
}

export class YesNoField extends ObjectField<{ yesNo: BooleanField }> {
  constructor(empty: boolean | null = null) {
    super({ yesNo: new BooleanField(empty) });
  }
}

/** The date picker keeps a half-typed date as text. */
type PickedDate = { day: number; month: number; year: number } | string | null;

class PickedDateField extends SchemaField<PickedDate> {
  readonly jsonSchema: JsonSchema = {
    anyOf: [
      { type: 'string' },
      { type: 'null' },
      {
        type: 'object',
        properties: { day: { type: 'number' }, month: { type: 'number' }, year: { type: 'number' } },
        required: ['day', 'month', 'year'],
        additionalProperties: false,
      },
    ],
  };
  readonly empty: PickedDate = null;

  override mend(stored: unknown, onFault: () => void): unknown {
    const isPicked = isPlainObject(stored) && [stored['day'], stored['month'], stored['year']].every(Number.isInteger);
    return isPicked ? stored : super.mend(stored, onFault);
  }
}

export class DateField extends ObjectField<{ date: PickedDateField }> {
  constructor() {
    super({ date: new PickedDateField() });
  }
}

export class NameField extends ObjectField<Record<'firstName' | 'lastName' | 'middleName', StringField>> {
  constructor() {
    super({ firstName: new StringField(), lastName: new StringField(), middleName: new StringField() });
  }
}

const addressFields = (defaultType: 'US' | 'foreign' | null) => ({
  addressTypeDropdown: new StringField(defaultType),
  country: new StringField(),
  foreignAddress: new StringField(),
  foreignApartment: new StringField(),
  foreignCity: new StringField(),
  foreignPlaceType: new EnumField(['apt', 'ste', 'flr', 'none']),
  foreignState: new StringField(),
  postalCode: new StringField(),
  usAddress: new StringField(),
  usApartment: new StringField(),
  usCity: new StringField(),
  usPlaceType: new EnumField(['apt', 'ste', 'flr', 'none']),
  usState: new StringField(),
  usZip: new StringField(),
});

export class AddressField extends ObjectField<ReturnType<typeof addressFields>> {
  constructor(defaultType: 'US' | 'foreign' | null = null) {
    super(addressFields(defaultType));
  }
}

export class UsaStateField extends ObjectField<{ usaState: StringField }> {
  constructor() {
    super({ usaState: new StringField() });
  }
}

export const makeStringField = (empty: string | null = null) => new StringField(empty);
export const makeBooleanField = (empty: boolean | null = null) => new BooleanField(empty);
export const makeGenderField = () => new GenderField();
export const makeYesNoField = (empty: boolean | null = null) => new YesNoField(empty);
export const makeDateField = () => new DateField();
export const makeNameField = () => new NameField();
export const makeAddressField = (defaultType: 'US' | 'foreign' | null = null) => new AddressField(defaultType);
export const makeUsaStateField = () => new UsaStateField();
export const makeArrayField = <Value>(child: SchemaField<Value>) => new ArrayField(child);
export const makeObjectField = <Fields extends SchemaFields>(children: Fields) => new ObjectField(children);

export const makeHeightField = () => makeObjectField({ heightFoot: makeStringField(), heightInch: makeStringField() });

export const makeRaceField = () =>
  makeObjectField({
    white: makeBooleanField(),
    asian: makeBooleanField(),
    black: makeBooleanField(),
    indian: makeBooleanField(),
    islander: makeBooleanField(),
  });
