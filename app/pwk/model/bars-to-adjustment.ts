interface BarToAdjustment {
  readonly name: string;
  readonly statement: (applicant: string) => string;
  /** Does not count for the spouse of a citizen. */
  readonly onlyOfResidents?: true;
}

/** In the order of the card. */
const barsToAdjustment = [
  {
    name: 'noInspection',
    statement: (applicant) =>
      `${applicant} last entered the United States without being admitted or paroled after inspection by an immigration officer.`,
  },
  {
    name: 'crewman',
    statement: (applicant) => `${applicant} last entered the United States as a nonimmigrant crewman.`,
  },
  {
    name: 'unauthorizedEmployment',
    onlyOfResidents: true,
    statement: (applicant) =>
      `${applicant} is now employed or has ever been employed in the United States without authorization.`,
  },
  {
    name: 'unlawfulStatus',
    onlyOfResidents: true,
    statement: (applicant) =>
      `${applicant} is not in lawful immigration status on the date of filing ${applicant}'s application for adjustment of status.`,
  },
  {
    name: 'fallOutLawfulStatu',
    onlyOfResidents: true,
    statement: (applicant) =>
      `${applicant} has ever failed to continuously maintain a lawful status since entry into the United States, unless ${applicant}'s failure to maintain status was through no fault of ${applicant}'s own or for technical reasons.`,
  },
  {
    name: 'inTransit',
    statement: (applicant) => `${applicant} was last admitted to the United States in transit without a visa.`,
  },
  {
    name: 'guam',
    onlyOfResidents: true,
    statement: (applicant) =>
      `${applicant} was last admitted to the United States as a nonimmigrant visitor without a visa, under the Guam and Commonwealth of the Northern Mariana Islands Visa Waiver Program, and ${applicant} is not a Canadian citizen.`,
  },
  {
    name: 'visaWaiver',
    onlyOfResidents: true,
    statement: (applicant) =>
      `${applicant} was last admitted to the United States as a nonimmigrant visitor without a visa under the Visa Waiver Program.`,
  },
  {
    name: 'employmentBased',
    statement: (applicant) =>
      `${applicant} is seeking employment-based adjustment of status, and ${applicant} is not maintaining a lawful nonimmigrant status on the date of filing ${applicant}'s application for adjustment of status.`,
  },
  {
    name: 'violdateStatus',
    onlyOfResidents: true,
    statement: (applicant) => `${applicant} has ever violated the terms of ${applicant}'s nonimmigrant status.`,
  },
] as const satisfies readonly BarToAdjustment[];
export type Bar = (typeof barsToAdjustment)[number]['name'];

export const barsFor = (sponsorIsCitizen: boolean | null) =>
  barsToAdjustment.filter((bar) => !(sponsorIsCitizen && 'onlyOfResidents' in bar));
