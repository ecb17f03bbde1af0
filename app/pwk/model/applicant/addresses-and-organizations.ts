import { itemsOf, placeFrom } from '../answer-kinds';
import { abroadOnly } from '../answer-rows';
import { cardModel } from '../card-model';
import { makeAddressField } from '../schema-field';
import { fiveYearAddressRows, mailingAddressRows, residentialAddressRows } from '../spouse-rows';
import { Address } from '../values/address';
import { Atom } from '../values/atom';
import { MyDate } from '../values/my-date';
import { pastDate } from '../values/past-date';
import { MyBoolean, YesNo } from '../values/yes-no';

export class MailingAddressModel extends cardModel({
  card: 'MailingAddressComponent',
  step: 1,
  part: 5,
  rows: mailingAddressRows,
}) {}

export class ResidentialAddressModel extends cardModel({
  card: 'ResidentialAddressComponent',
  step: 1,
  part: 5,
  rows: {
    ...residentialAddressRows,
    residentialAddress: { ...residentialAddressRows.residentialAddress, stored: makeAddressField('US') },
  },
}) {}

export class CurrentAddressOutsideUsModel extends cardModel({
  card: 'CurrentAddressOutsideUsComponent',
  step: 1,
  part: 5,
  rows: {
    currentAddressOutsideUs: {
      type: Address,
      stored: makeAddressField('foreign'),
      optional: ({ currentAddressOutsideUs }, { alienIsInUs }) =>
        alienIsInUs === true && currentAddressOutsideUs?.isEmpty !== false,
    },
    yesNoForeignAddressAlphabet: { type: YesNo },
    currentAddressOutsideUsNative: {
      type: Address,
      stored: makeAddressField('foreign'),
      shown: (card) => card.yesNoForeignAddressAlphabet.isFalse,
    },
    moveInDate: { type: pastDate, applicable: abroadOnly },
  },
}) {}

export class IntendedUsAddressModel extends cardModel({
  card: 'IntendedUsAddressComponent',
  step: 1,
  part: 5,
  rows: { intendedUsAddress: { type: Address, stored: makeAddressField('US') } },
}) {}

export class FiveYearAddressModel extends cardModel({
  card: 'FiveYearAddressComponent',
  step: 1,
  part: 5,
  rows: fiveYearAddressRows,
}) {}

export class AddressAbroadModel extends cardModel({
  card: 'AddressAbroadComponent',
  step: 1,
  part: 5,
  rows: {
    addressAbroad: { type: Address, stored: makeAddressField('foreign') },
    moveInDate: { type: pastDate },
    moveOutDate: { type: pastDate, since: 'moveInDate' },
  },
}) {}

const organizations = itemsOf({
  rows: {
    orgName: { type: Atom },
    orgCity: { type: Atom },
    orgState: { type: Atom, optional: true },
    orgCountry: { type: Atom },
    orgNature: { type: Atom },
    orgStartDate: { type: pastDate },
    isCurrentOrg: { type: MyBoolean },
    orgEndDate: { type: MyDate, since: 'orgStartDate', shown: (organization) => organization.isCurrentOrg.isFalse },
    involvement: { type: Atom },
    orgPlace: { type: placeFrom({ country: 'orgCountry', state: 'orgState', city: 'orgCity' }) },
  },
});

export class OrganizationModel extends cardModel({
  card: 'OrganizationComponent',
  step: 1,
  part: 6,
  rows: {
    yesNoOrg: { type: YesNo },
    orgExplanation: { type: Atom, shown: (card) => card.yesNoOrg.isFalse, optional: true },
    orgs: { type: organizations, shown: (card) => card.yesNoOrg.isTrue },
  },
}) {}
