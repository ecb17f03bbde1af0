import type { Case } from '../facts/cards';
import type { CardModels, CardName } from '../model/card-model-registry';

type Answers<Card extends CardName> = { readonly [Name in Card]: InstanceType<CardModels[Name]> };

/** What the rules of the checklist read of a case; `SessionService` is one. */
export interface CaseFacts
  extends
    Case,
    Answers<
      | 'IncomeTestComponent'
      | 'JVisaComponent'
      | 'LastEntryComponent'
      | 'OtherNamesComponent'
      | 'QuestionList2Component'
      | 'TaxReturnsComponent'
      | 'TravelAuthComponent'
      | 'UsCitizenshipComponent'
      | 'WorkAuthComponent'
    > {
  readonly filesAllAtOnce: boolean;

  /** Null while the address or the answer is missing. */
  readonly sponsorMailingAddressIsInUs: boolean | null;
  readonly sponsorPlaceOfResidenceIsInUs: boolean | null;
  /** What the first questions were told, until the addresses tell. */
  readonly sponsorPhysicalAddressIsInUs: boolean | null;

  /** Null while it cannot be told; the generic advice then applies. */
  readonly isApplicableMilitaryDocSpecificInfo: boolean | null;
  readonly isApplicableMilitaryDocGenericInfo: boolean;
}

export type Rule = (ss: CaseFacts) => boolean;
