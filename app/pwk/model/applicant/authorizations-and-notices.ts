import { countOf } from '../answer-kinds';
import { cardModel } from '../card-model';
import { eNotificationRows } from '../spouse-rows';
import { upToDigits } from '../text-rules';
import { Atom } from '../values/atom';
import { MyDate } from '../values/my-date';
import { pastDate } from '../values/past-date';
import { YesNo } from '../values/yes-no';

interface Travel {
  readonly yesNoTravel: YesNo;
  readonly yesNoEverIssuedAdvanceParoleDocument: YesNo;
  readonly yesNoEverUsedOtherBirthdateForOtherNames: YesNo;
}
const travels = (card: Travel) => card.yesNoTravel.isTrue;
const hadParoleDocument = (card: Travel) => travels(card) && card.yesNoEverIssuedAdvanceParoleDocument.isTrue;

export class TravelAuthModel extends cardModel({
  card: 'TravelAuthComponent',
  step: 1,
  part: 7,
  rows: {
    yesNoTravel: { type: YesNo },
    departureDate: { type: MyDate, shown: travels },
    tripLength: { type: countOf(upToDigits(3), 'day', 'days'), shown: travels },
    yesNoMultiTravel: { type: YesNo, shown: travels },
    yesNoPermit: { type: YesNo, shown: travels },
    yesNoProceeding131: { type: YesNo, shown: travels },
    yesNoRefugeeStatus: { type: YesNo, shown: travels },
    yesNoEverIssuedAdvanceParoleDocument: { type: YesNo, shown: travels },
    alienPreviousAdvanceParoleIssueDate: { type: pastDate, shown: hadParoleDocument },
    alienPreviousAdvanceParoleDisposition: { type: Atom, shown: hadParoleDocument },
    travelPurposeOfTrip: { type: Atom, shown: travels },
    travelCountriesIntendedToVisit: { type: Atom, shown: travels },
    eMedicalParoleeId: { type: Atom, shown: travels, optional: true },
    yesNoEverUsedOtherBirthdateForOtherNames: { type: YesNo, shown: travels },
    otherBirthdateExplanation: {
      type: Atom,
      shown: (card) => travels(card) && card.yesNoEverUsedOtherBirthdateForOtherNames.isTrue,
    },
  },
}) {}

export class WorkAuthModel extends cardModel({
  card: 'WorkAuthComponent',
  step: 1,
  part: 7,
  rows: {
    yesNoWork: { type: YesNo },
    yesNoPrevAuth: { type: YesNo },
  },
}) {}

export class ENotificationModel extends cardModel({
  card: 'ENotificationComponent',
  step: 1,
  part: 8,
  rows: eNotificationRows,
}) {}
