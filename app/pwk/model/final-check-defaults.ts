/** Empty answers of the two final-check cards, which have no card model. */
export const FinalCheckCardDefaults = { emptyValue: { yesNoFinalCheck: { yesNo: null } } };
export const FinalCheckSubmission2CardDefaults = { emptyValue: { yesNoFinalCheck: { yesNo: null } } };
