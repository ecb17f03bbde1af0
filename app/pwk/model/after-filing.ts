import { cardModel } from './card-model';
import { isPlainObject, StoredRecord } from './raw-input';
import { makeObjectField } from './schema-field';
import { textRules } from './text-rules';
import { Atom } from './values/atom';
import { pastDate } from './values/past-date';
import { textBy } from './values/ruled-text';
import { MyBoolean, YesNo } from './values/yes-no';

const receiptNumber = textBy(textRules.receiptNumber);

export class I130ReceiptModel extends cardModel({
  card: 'I130ReceiptComponent',
  step: 4,
  part: 1,
  rows: { i130PriorityDate: { type: pastDate }, i130ReceiptNum: { type: receiptNumber } },
}) {}

function extractChannels(raw: unknown) {
  if (!raw) return null;
  const channels: StoredRecord = isPlainObject(raw) ? raw : {};
  return {
    friendRecommendation: MyBoolean.extract(channels['friendRecommendation']),
    pwkBlog: MyBoolean.extract(channels['pwkBlog']),
    howYouFoundOutOtherChannels: Atom.extract(channels['howYouFoundOutOtherChannels']),
  };
}

/** Neither summaries nor forms show the survey, so its answers are no rows. */
export class PwkSurveyModel extends cardModel({
  card: 'PwkSurveyComponent',
  step: 4,
  part: 1,
  rows: {},
  alsoStored: {
    recommendScore: Atom.stored,
    yesNoMoreExplain: YesNo.stored,
    confusingParts: Atom.stored,
    yesNoBug: YesNo.stored,
    bugList: Atom.stored,
    initialConcerns: Atom.stored,
    otherImprovement: Atom.stored,
    surveyHowYouFoundOut: makeObjectField({
      pwkBlog: MyBoolean.stored,
      friendRecommendation: MyBoolean.stored,
      howYouFoundOutOtherChannels: Atom.stored,
    }),
  },
}) {
  readonly recommendScore: Atom | null;
  readonly yesNoMoreExplain: YesNo;
  readonly confusingParts: Atom | null;
  readonly yesNoBug: YesNo;
  readonly bugList: Atom | null;
  readonly initialConcerns: Atom | null;
  readonly otherImprovement: Atom | null;
  readonly surveyHowYouFoundOut: ReturnType<typeof extractChannels>;

  constructor(payload: unknown, dirty: boolean) {
    super(payload, dirty);
    const survey: StoredRecord = isPlainObject(payload) ? payload : {};
    this.recommendScore = Atom.extract(survey['recommendScore']);
    this.yesNoMoreExplain = YesNo.extract(survey['yesNoMoreExplain']);
    this.confusingParts = Atom.extract(survey['confusingParts']);
    this.yesNoBug = YesNo.extract(survey['yesNoBug']);
    this.bugList = Atom.extract(survey['bugList']);
    this.initialConcerns = Atom.extract(survey['initialConcerns']);
    this.otherImprovement = Atom.extract(survey['otherImprovement']);
    this.surveyHowYouFoundOut = extractChannels(survey['surveyHowYouFoundOut']);
  }
}
