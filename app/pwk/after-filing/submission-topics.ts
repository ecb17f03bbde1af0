/** What the pages after Submission 1 tell. */
export const topicsAfterSubmission1 = ({ sponsorIsCitizen }: { readonly sponsorIsCitizen: boolean }) => [
  'Timeline after Submission 1, and when to start Submission 2',
  'How to track your case status',
  ...(sponsorIsCitizen ? [] : ['Waiting period and the visa bulletin']),
  'Things to note while Submission 1 is pending',
];
