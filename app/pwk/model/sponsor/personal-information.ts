import { listOf, placeFrom, socialSecurityNumber } from '../answer-kinds';
import { cardModel } from '../card-model';
import { makeArrayField, makeStringField } from '../schema-field';
import { biographicRows, email } from '../spouse-rows';
import { Atom } from '../values/atom';
import { Gender } from '../values/gender';
import { pastDate } from '../values/past-date';
import { Name } from '../values/name';
import { PhoneNumber } from '../values/phone-number';
import { YesNo } from '../values/yes-no';

export class SponsorBasicInfoModel extends cardModel({
  card: 'SponsorBasicInfoComponent',
  step: 2,
  part: 1,
  rows: {
    gender: { type: Gender },
    countryOfCitizenship: { type: Atom },
    birthDate: { type: pastDate },
    countryOfBirth: { type: Atom },
    stateOfBirth: { type: Atom, optional: true },
    cityOfBirth: { type: Atom },
    ssn: { type: socialSecurityNumber },
    phoneNumber: { type: PhoneNumber },
    sponsorMobile: { type: PhoneNumber, optional: true },
    sponsorEmail: { type: email, optional: true },
    yesNoMilitary: { type: YesNo },
    placeOfBirth: { type: placeFrom({ country: 'countryOfBirth', state: 'stateOfBirth', city: 'cityOfBirth' }) },
  },
  alsoStored: { ssnArea: makeStringField(), ssnGroup: makeStringField(), ssnSerial: makeStringField() },
  viewOrder: [
    'gender',
    'countryOfCitizenship',
    'birthDate',
    'cityOfBirth',
    'stateOfBirth',
    'countryOfBirth',
    'ssn',
    'yesNoMilitary',
    'phoneNumber',
    'sponsorEmail',
    'sponsorMobile',
  ],
  storedOrder: [
    'gender',
    'countryOfCitizenship',
    'birthDate',
    'countryOfBirth',
    'stateOfBirth',
    'cityOfBirth',
    'ssnArea',
    'ssnGroup',
    'ssnSerial',
    'yesNoMilitary',
  ],
}) {}

export class SponsorBiographicInfoModel extends cardModel({
  card: 'SponsorBiographicInfoComponent',
  step: 2,
  part: 1,
  rows: biographicRows,
  alsoStored: { selectedItems2: makeArrayField(makeStringField()) },
  viewOrder: ['ethnicity', 'eyeColor', 'hairColor', 'height', 'heightC', 'weight'],
}) {}

export class SponsorLegalNameModel extends cardModel({
  card: 'SponsorLegalNameComponent',
  step: 2,
  part: 1,
  rows: { name: { type: Name } },
}) {}

export class SponsorNativeNameModel extends cardModel({
  card: 'SponsorNativeNameComponent',
  step: 2,
  part: 1,
  rows: {
    yesNoAlphabet: { type: YesNo },
    nameOriginalAlphabet: { type: Name, shown: (card) => card.yesNoAlphabet.isFalse },
  },
}) {}

export class SponsorOtherNamesModel extends cardModel({
  card: 'SponsorOtherNamesComponent',
  step: 2,
  part: 1,
  rows: {
    yesNoOtherName: { type: YesNo },
    otherNames: { type: listOf(Name), shown: (card) => card.yesNoOtherName.isTrue },
  },
}) {}
