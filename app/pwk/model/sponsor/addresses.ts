import { cardModel } from '../card-model';
import { makeAddressField } from '../schema-field';
import { fiveYearAddressRows, mailingAddressRows, residentialAddressRows } from '../spouse-rows';
import { Address } from '../values/address';
import { MyDate } from '../values/my-date';
import { pastDate } from '../values/past-date';
import { MyBoolean, YesNo } from '../values/yes-no';

const livedTogether = (card: { neverLivedTogether: MyBoolean }) => card.neverLivedTogether.isFalse;

export class AddressTogetherModel extends cardModel({
  card: 'AddressTogetherComponent',
  step: 2,
  part: 5,
  rows: {
    neverLivedTogether: { type: MyBoolean },
    lastTogetherAddress: { type: Address, stored: makeAddressField('US'), shown: livedTogether },
    liveTogetherStartDate: { type: pastDate, shown: livedTogether },
    isCurrentLiveTogetherAddress: { type: MyBoolean, shown: livedTogether },
    liveTogetherEndDate: {
      type: MyDate,
      since: 'liveTogetherStartDate',
      shown: (card) => livedTogether(card) && card.isCurrentLiveTogetherAddress.isFalse,
    },
  },
}) {}

export class SponsorFiveYearAddressModel extends cardModel({
  card: 'SponsorFiveYearAddressComponent',
  step: 2,
  part: 5,
  rows: fiveYearAddressRows,
}) {}

export class SponsorMailingAddressModel extends cardModel({
  card: 'SponsorMailingAddressComponent',
  step: 2,
  part: 5,
  rows: mailingAddressRows,
}) {}

export class SponsorResidentialAddressModel extends cardModel({
  card: 'SponsorResidentialAddressComponent',
  step: 2,
  part: 5,
  rows: { ...residentialAddressRows, yesNoUsPlaceOfResidence: { type: YesNo } },
}) {}

export class SponsorCountryOfDomicileModel extends cardModel({
  card: 'SponsorCountryOfDomicileComponent',
  step: 2,
  part: 5,
  rows: { yesNoUsDomicile: { type: YesNo } },
}) {}
