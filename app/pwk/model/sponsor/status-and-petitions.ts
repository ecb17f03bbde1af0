import { itemsOf, placeFrom, usaState } from '../answer-kinds';
import { abroadOnly, CaseFlags, inUsOnly } from '../answer-rows';
import { cardModel } from '../card-model';
import type { StoredRecord } from '../raw-input';
import { AlienNumber, USCISNumber } from '../values/agency-numbers';
import { Atom } from '../values/atom';
import { CitizenshipSource } from '../values/citizenship-source';
import { pastDate } from '../values/past-date';
import { Name } from '../values/name';
import { Place } from '../values/place';
import { YesNo, YesNoOrUnknown } from '../values/yes-no';

export class GreenCardAppModel extends cardModel({
  card: 'GreenCardAppComponent',
  step: 2,
  part: 2,
  rows: {
    greenCardOfficeCity: { type: Atom, applicable: inUsOnly },
    greenCardOfficeState: { type: usaState, applicable: inUsOnly },
    greenCardEmbassyCity: { type: Atom, applicable: abroadOnly },
    greenCardEmbassyProvince: { type: Atom, applicable: abroadOnly, optional: true },
    greenCardEmbassyCountry: { type: Atom, applicable: abroadOnly },
    greenCardEmbassyPlace: {
      type: placeFrom({
        country: 'greenCardEmbassyCountry',
        province: 'greenCardEmbassyProvince',
        city: 'greenCardEmbassyCity',
      }),
      applicable: abroadOnly,
    },
    prevGreenCardApp: { type: YesNoOrUnknown },
  },
}) {}

/** Petitions are filed in the United States, so the card does not ask for the country. */
const placeOfPetition = {
  extract: (_raw: unknown, { prevPetitionState, prevPetitionCity }: StoredRecord) =>
    Place.extract('United States', usaState.extract(prevPetitionState)?.content, null, prevPetitionCity),
  treeOnly: true as const,
};

const prevPetitions = itemsOf({
  rows: {
    alienNamePrevPetition: { type: Name },
    prevPetitionCity: { type: Atom },
    prevPetitionState: { type: usaState },
    prevPetitionDate: { type: pastDate },
    prevPetitionResult: { type: Atom },
    prevPetitionPlace: { type: placeOfPetition },
  },
});

export class PrevPetitionModel extends cardModel({
  card: 'PrevPetitionComponent',
  step: 2,
  part: 2,
  rows: {
    yesNoPrevPetition: { type: YesNo },
    prevPetitions: { type: prevPetitions, shown: (card) => card.yesNoPrevPetition.isTrue },
  },
}) {}

const citizenOnly = (thisCase: CaseFlags) => thisCase.sponsorIsCitizen;
const permanentResidentOnly = (thisCase: CaseFlags) => !thisCase.sponsorIsCitizen;
const hasCertificate = (card: { yesNoCertificate: YesNo }) => card.yesNoCertificate.isTrue;

export class UsCitizenshipModel extends cardModel({
  card: 'UsCitizenshipComponent',
  step: 2,
  part: 2,
  rows: {
    citizenshipChannel: { type: CitizenshipSource, applicable: citizenOnly },
    yesNoCertificate: { type: YesNo },
    certNum: { type: Atom, shown: hasCertificate },
    certIssuePlace: { type: Atom, shown: hasCertificate },
    certIssueDate: { type: pastDate, shown: hasCertificate },
    lprClassOfAdmission: { type: Atom, applicable: permanentResidentOnly },
    lprDateOfAdmission: { type: pastDate, applicable: permanentResidentOnly },
    lprCityOfAdmission: { type: Atom, applicable: permanentResidentOnly },
    lprStateOfAdmission: { type: usaState, applicable: permanentResidentOnly },
    yesNoLprThroughMarriage: { type: YesNo, applicable: permanentResidentOnly },
    yesNoAdoption: { type: YesNo },
    currentANum: { type: AlienNumber, optional: true },
    accNum: { type: USCISNumber, optional: true },
  },
}) {}

const petitionRelatives = itemsOf({
  rows: { relativeName: { type: Name }, relativeRelationship: { type: Atom } },
});

export class SeparateRelativePetitionModel extends cardModel({
  card: 'SeparateRelativePetitionComponent',
  step: 2,
  part: 2,
  rows: {
    yesNoSeparatePetition: { type: YesNo },
    petitionRelatives: { type: petitionRelatives, shown: (card) => card.yesNoSeparatePetition.isTrue },
  },
}) {}
