/** Radio groups that store the text beside the button. Stored answers are compared with these texts, so none may change. */
export const RadioButtonValues = {
  taxReturn: {
    transcript: 'An Internal Revenue Service (IRS) transcript',
    photocopy: 'A photocopy of own records of Federal income tax return',
    didnotfile: 'Required to file but did not',
    incometoolow: 'Income was too low',
    filedForAnExtension: 'Filed for an extension',
    otherReasons: 'Other reasons',
  },
  travelAuth: {
    expired: 'Expired',
    unexpired: 'Unexpired and can provide the original document',
    other: 'Other',
  },
  usCitizenship: {
    birth: 'Birth in the U.S.',
    naturalization: 'Naturalization',
    parents: 'Parents',
  },
  otherHouseholdMemberTaxReturn: {
    planToFileByDeadline: 'Plan to file the tax return before the due date for this year',
    notRequiredToFile: 'Not required to file a tax return',
    filedForExtension: 'Filed for an extension',
    notFiling: 'Not going to file',
    didntFileOtherReason: 'Did not file for other reasons',
  },
  healthInsuranceNotEnrolled: {
    Enrolled: 'Yes, I am enrolled',
    WillEnroll: 'I will soon enroll',
    WillNotEnroll: 'No',
  },
} as const;

export function getRadioButtonValue(group: string, key: string): string {
  const groups: Readonly<Record<string, Readonly<Record<string, string>>>> = RadioButtonValues;
  const text = Object.hasOwn(groups, group) && Object.hasOwn(groups[group]!, key) ? groups[group]![key] : undefined;
  if (text === undefined) {
    throw new Error(`Internal Error: getRadioButtonValue("${group}", "${key}") does not exist`);
  }
  return text;
}

export const IrsTranscriptLabel = getRadioButtonValue('taxReturn', 'transcript');
