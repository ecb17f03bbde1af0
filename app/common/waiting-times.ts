type Months = readonly [from: number, to: number];

function months(...steps: readonly Months[]): string {
  const [from, to] = ([0, 1] as const).map((end) => steps.reduce((sum, step) => sum + step[end], 0));
  return `${from}-${to} months`;
}

const interviewNotice: Months = [7, 13];
const interview: Months = [1, 2];
const greenCard: Months = [1, 2];

/** How long the government takes at present. */
export const waitingTimes = {
  /** Until the green card, from the first mailing, for the spouse of a citizen. */
  all: { insideUs: months(interviewNotice, interview, greenCard), outsideUs: '18-24 months' },
  /** From the mailing of a form. */
  receipt: '3-4 weeks',
  biometricsNotice: '4-6 weeks',
  workPermit: '6-8 months',
  interviewNotice: months(interviewNotice),
  /** From the step before. */
  biometrics: '1-2 weeks',
  interview: months(interview),
  greenCard: months(greenCard),
  petitionApproval: '12-18 months',
  visaCenterLetter: '3 weeks',
};
