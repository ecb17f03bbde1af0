import { itemsOf, listUnder, treeOnly } from '../answer-kinds';
import { cardModel } from '../card-model';
import {
  PublicChargeAssetOptions,
  PublicChargeEducationOptions,
  PublicChargeIncomeOptions,
  PublicChargeLiabilityOptions,
  publicChargeOptionLabel,
} from '../public-charge-options';
import { textRules } from '../text-rules';
import { Atom } from '../values/atom';
import { MyDate } from '../values/my-date';
import { pastDate } from '../values/past-date';
import { textBy } from '../values/ruled-text';
import { YesNo } from '../values/yes-no';

const dollars = textBy(textRules.dollars);
const meansTestedPublicBenefits = itemsOf({
  rows: {
    mtpbName: { type: Atom },
    mtpbStartDate: { type: pastDate },
    mtpbEndDate: { type: MyDate, since: 'mtpbStartDate', optional: true },
    mtpbAmount: { type: dollars, optional: true },
    mtpbReason: { type: Atom },
  },
});

interface Education {
  readonly education: Atom | null;
  readonly highestGradeCompleted: Atom | null;
}

function calculatedEducationC({ education, highestGradeCompleted }: Education): string | null {
  const label = publicChargeOptionLabel(PublicChargeEducationOptions, education);
  if (education?.content !== 'public_charge_education_less_than_high_school') return label;
  return highestGradeCompleted && `${label} (Highest grade completed was grade ${highestGradeCompleted.content})`;
}

/** The texts stand as typed: whoever shows the list as markup lets no tags through but these. */
const htmlList = (texts: readonly Atom[]) => `<ul>${texts.map(({ content }) => `<li>${content}</li>`).join('')}</ul>`;

const isSubject = (card: { yesNoSubjectToPublicCharge: YesNo }) => card.yesNoSubjectToPublicCharge.isTrue;

export class PublicCharge2022Model extends cardModel({
  card: 'PublicCharge2022Component',
  step: 1,
  part: 8,
  rows: {
    yesNoSubjectToPublicCharge: { type: YesNo },
    householdSize: { type: Atom, shown: isSubject },
    householdIncome: { type: Atom, shown: isSubject },
    asset: { type: Atom, shown: isSubject },
    liability: { type: Atom, shown: isSubject },
    education: { type: Atom, shown: isSubject },
    highestGradeCompleted: { type: treeOnly(Atom), shown: isSubject },
    educationC: { computed: calculatedEducationC, shown: isSubject },
    householdIncomeC: {
      computed: (card) => publicChargeOptionLabel(PublicChargeIncomeOptions, card.householdIncome),
      shown: isSubject,
    },
    assetC: { computed: (card) => publicChargeOptionLabel(PublicChargeAssetOptions, card.asset), shown: isSubject },
    liabilityC: {
      computed: (card) => publicChargeOptionLabel(PublicChargeLiabilityOptions, card.liability),
      shown: isSubject,
    },
    certifications: { type: listUnder('certificationDescription', Atom), shown: isSubject },
    certificationsC: {
      computed: (card) => (card.certifications.length > 0 ? htmlList(card.certifications) : null),
      shown: isSubject,
      optional: true,
    },
    yesNoEverReceivedBenefits: { type: YesNo, shown: isSubject },
    meansTestedPublicBenefits: {
      type: meansTestedPublicBenefits,
      shown: (card) => isSubject(card) && card.yesNoEverReceivedBenefits.isTrue,
    },
  },
}) {
  calculatedEducationC(): string | null {
    return calculatedEducationC(this);
  }

  get certificationsAsHTMLList(): string {
    return htmlList(this.certifications);
  }
}
