/** A yes/no question. Not yet answered is neither yes nor no. */
export interface YesNoAnswer {
  readonly isTrue: boolean;
  readonly isUnanswered: boolean;
}

export interface Ticked {
  readonly value: boolean;
}

export interface ChosenText {
  readonly content: string;
}

/** What the rules of the checklist read of a case; `SessionService` is one. */
export interface CaseFacts {
  readonly alienIsInUs: boolean;
  readonly sponsorIsCitizen: boolean;

  /** Null while the address or the answer is missing. */
  readonly sponsorMailingAddressIsInUs: boolean | null;
  readonly sponsorPlaceOfResidenceIsInUs: boolean | null;

  /** Null while it cannot be told; the generic advice then applies. */
  readonly isApplicableMilitaryDocSpecificInfo: boolean | null;
  readonly isApplicableMilitaryDocGenericInfo: boolean;

  readonly TravelAuthComponent: { readonly yesNoTravel: YesNoAnswer };
  readonly WorkAuthComponent: { readonly yesNoWork: YesNoAnswer; readonly yesNoPrevAuth: YesNoAnswer };
  readonly OtherNamesComponent: { readonly yesNoOtherName: YesNoAnswer };
  readonly JVisaComponent: {
    readonly yesNoJVisa: YesNoAnswer;
    readonly yesNoRequirement: YesNoAnswer;
    readonly yesNoWaiver: YesNoAnswer;
  };
  readonly TaxReturnsComponent: TaxReturnAnswers;
}

export interface TaxReturnAnswers {
  readonly hadNoFirstYearReturn: Ticked;
  readonly hadNoSecYearReturn: Ticked;
  readonly hadNoThirdYearReturn: Ticked;
  readonly mostRecentYearRecordType: ChosenText | null;
  readonly secondThirdYearRecordType: ChosenText | null;
  readonly yesNoSecondThirdYearSubmit: YesNoAnswer;
  readonly yesNoMostRecentYearJointReturn: YesNoAnswer;
  readonly yesNoSecondYearJointReturn: YesNoAnswer;
  readonly yesNoThirdYearJointReturn: YesNoAnswer;
  readonly firstYearReason: ChosenText | null;
  readonly secYearReason: ChosenText | null;
  readonly thirdYearReason: ChosenText | null;
}

export type Rule = (ss: CaseFacts) => boolean;
