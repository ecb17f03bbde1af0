import { AnswerValue, Leafy, leafyVariant } from '../answer-value';
import { AddressType, isMemberName, PlaceType } from '../enumerations';
import { extractString, extractUsStateCode, isPlainObject } from '../raw-input';
import { makeAddressField } from '../schema-field';
import { faultOf, textRules } from '../text-rules';

const UnitWords: Readonly<Record<PlaceType, string>> = {
  [PlaceType.apt]: 'Apt.',
  [PlaceType.ste]: 'Ste.',
  [PlaceType.flr]: 'Flr.',
  [PlaceType.none]: '',
};

const placeTypeOf = (raw: unknown) => (isMemberName(PlaceType, raw) ? PlaceType[raw] : null);

export class Address extends AnswerValue<'Address'> {
  static readonly stored = makeAddressField();

  constructor(
    readonly addressType: AddressType,
    readonly country: string | null,
    readonly address: string | null,
    readonly apartment: string | null,
    readonly city: string | null,
    readonly placeType: PlaceType | null,
    /** In the United States the code of the state. */
    readonly state: string | null,
    readonly postalCode: string | null,
  ) {
    super('Address');
  }

  static extract(raw: unknown): Address | null {
    if (!isPlainObject(raw)) return null;
    switch (raw['addressTypeDropdown']) {
      case 'US':
        return new Address(
          AddressType.US,
          'USA',
          extractString(raw['usAddress']),
          extractString(raw['usApartment']),
          extractString(raw['usCity']),
          placeTypeOf(raw['usPlaceType']),
          extractUsStateCode(raw['usState']),
          extractString(raw['usZip']),
        );
      case 'foreign':
        return new Address(
          AddressType.foreign,
          extractString(raw['country']),
          extractString(raw['foreignAddress']),
          extractString(raw['foreignApartment']),
          extractString(raw['foreignCity']),
          placeTypeOf(raw['foreignPlaceType']),
          extractString(raw['foreignState']),
          extractString(raw['postalCode']),
        );
      default:
        return new Address(AddressType.none, null, null, null, null, null, null, null);
    }
  }

  /** An empty text counts as given. */
  override get isValid(): boolean {
    return this.neededParts.every((part) => part !== null) && !this.lacksUnitNumber;
  }

  /** Of a U.S. ZIP code; the rest of the address stands as it is. */
  override get fault(): string | null {
    return this.addressType === AddressType.US ? faultOf(textRules.zipCode, this.postalCode?.trim() ?? '') : null;
  }

  /** None where it cannot be right. */
  get writtenPostalCode(): string | null {
    return this.fault ? null : this.postalCode;
  }

  /** Many countries have places without streets, and no provinces or postal codes. */
  private get neededParts(): (string | null)[] {
    const { country, address, city, state, postalCode, addressType } = this;
    return [country, city, ...(addressType === AddressType.foreign ? [] : [address, state, postalCode])];
  }

  /** "Apt." without its number. */
  get lacksUnitNumber(): boolean {
    return !!this.placeType && !this.apartment;
  }

  /** The kind of address may be chosen already, and with it the country. */
  get isEmpty(): boolean {
    const { address, apartment, city, state, postalCode, country, addressType } = this;
    const typed = [address, apartment, city, state, postalCode];
    return ![...typed, addressType === AddressType.foreign && country].some(Boolean);
  }

  format(): string {
    return this.formatHTML();
  }

  /** The texts stand as typed: whoever shows them as markup escapes them first. */
  formatHTML(): string {
    return this.lines.join('<br/>');
  }

  formatPlain(): string {
    return this.lines.join('\n');
  }

  override summaryContent(): string | null {
    return this.formatHTML() || null;
  }

  /** Such as "Apt. 4"; a number without a kind follows a blank. */
  get unit(): string | null {
    return this.apartment && `${UnitWords[this.placeType ?? PlaceType.none]} ${this.apartment}`;
  }

  private get lines(): string[] {
    if (!this.neededParts.every(Boolean)) return [];
    const { address, unit, city, state, writtenPostalCode, country } = this;
    const place = [city, [state, writtenPostalCode].filter(Boolean).join(' ')].filter(Boolean).join(', ');
    return [address, unit, place, country].filter((line) => !!line) as string[];
  }
}

export type LeafyAddress = Leafy<Address>;
export const LeafyAddress = leafyVariant('LeafyAddress', Address);

export function isLeafyAddress(value: AnswerValue | null): value is LeafyAddress {
  return value?.__type__ === 'LeafyAddress';
}
