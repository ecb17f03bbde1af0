import { listOf, listUnder, placeFrom, readWhen, socialSecurityNumber } from '../answer-kinds';
import { cardModel } from '../card-model';
import { EthnicityField, EyeColorField, HairColorField, makeArrayField, makeStringField } from '../schema-field';
import { biographicRows, email } from '../spouse-rows';
import { Atom } from '../values/atom';
import { Ethnicity, EyeColor, HairColor } from '../values/fixed-choices';
import { Gender } from '../values/gender';
import { pastDate } from '../values/past-date';
import { Name } from '../values/name';
import { PhoneNumber } from '../values/phone-number';
import { YesNo } from '../values/yes-no';

export class LegalNameModel extends cardModel({
  card: 'LegalNameComponent',
  step: 1,
  part: 1,
  rows: { name: { type: Name } },
}) {}

export class OtherNamesModel extends cardModel({
  card: 'OtherNamesComponent',
  step: 1,
  part: 1,
  rows: {
    yesNoOtherName: { type: YesNo },
    otherNames: {
      type: readWhen('yesNoOtherName', true, listOf(Name), []),
      shown: (card) => card.yesNoOtherName.isTrue,
    },
  },
}) {}

export class NativeNameModel extends cardModel({
  card: 'NativeNameComponent',
  step: 1,
  part: 1,
  rows: {
    yesNoAlphabet: { type: YesNo },
    nameOriginalAlphabet: {
      type: readWhen('yesNoAlphabet', false, Name, null),
      shown: (card) => card.yesNoAlphabet.isFalse,
    },
  },
}) {}

export class BasicInfoModel extends cardModel({
  card: 'BasicInfoComponent',
  step: 1,
  part: 1,
  rows: {
    gender: { type: Gender },
    birthDate: { type: pastDate },
    yesNoOtherBirthDates: { type: YesNo },
    otherBirthDates: {
      type: readWhen('yesNoOtherBirthDates', true, listOf(pastDate), []),
      shown: (card) => card.yesNoOtherBirthDates.isTrue,
    },
    cityOfBirth: { type: Atom },
    stateOfBirth: { type: Atom, optional: true },
    countryOfBirth: { type: Atom },
    placeOfBirth: { type: placeFrom({ country: 'countryOfBirth', state: 'stateOfBirth', city: 'cityOfBirth' }) },
    countriesOfCitizenship: { type: listUnder('countryOfCitizenship', Atom) },
    countriesOfCitizenshipC: {
      computed: (card) => card.countriesOfCitizenship.map((country) => country.content).join(', '),
    },
    yesNoSocialSecurityCard: { type: YesNo },
    ssn: { type: socialSecurityNumber, shown: (card) => card.yesNoSocialSecurityCard.isTrue },
    yesNoNewSsnCard: { type: YesNo },
    yesNoConsent: { type: YesNo, shown: (card) => card.yesNoNewSsnCard.isTrue },
    phoneNumber: { type: PhoneNumber },
    alienMobile: { type: PhoneNumber, optional: true },
    alienEmail: { type: email, optional: true },
  },
  alsoStored: { ssnArea: makeStringField(), ssnGroup: makeStringField(), ssnSerial: makeStringField() },
  storedOrder: [
    'gender',
    'countriesOfCitizenship',
    'birthDate',
    'yesNoOtherBirthDates',
    'otherBirthDates',
    'yesNoSocialSecurityCard',
    'cityOfBirth',
    'stateOfBirth',
    'countryOfBirth',
    'ssnArea',
    'ssnGroup',
    'ssnSerial',
    'phoneNumber',
    'alienMobile',
    'alienEmail',
  ],
}) {}

export class BiographicInfoModel extends cardModel({
  card: 'BiographicInfoComponent',
  step: 1,
  part: 1,
  rows: {
    ...biographicRows,
    ethnicity: { type: Ethnicity, stored: new EthnicityField() },
    eyeColor: { type: EyeColor, stored: new EyeColorField() },
    hairColor: { type: HairColor, stored: new HairColorField() },
  },
  alsoStored: { selectedItems2: makeArrayField(makeStringField()) },
}) {}
