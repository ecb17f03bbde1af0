import { jobLines } from '../both-spouses';
import { blocksUnlessNone, type SponsorPart } from '../summary-data';

export const employment: SponsorPart = (card, { sponsor: { firstName } }) => ({
  title: 'Employment',
  shortTitle: 'Employment',
  anchor: 'employment',
  cards: [
    card(
      'SponsorFiveYearEmploymentComponent',
      'employment-sc',
      `${firstName}'s employment last five years`,
      (answers) => [
        ...blocksUnlessNone(answers.hadNoJob, 'Employment', answers.jobs, (job) => [
          ...jobLines(job),
          ['Is this a self-employment?', job.yesNoSelfEmployment],
        ]),
        [`Since when has ${firstName} been unemployed?`, answers.unemploymentStartDate],
      ],
    ),
    card('AdditionalEmploymentQuestionsComponent', 'additional-employment-sc', 'About Retirement', (answers) => [
      [`Is ${firstName} currently retired?`, answers.yesNoRetired],
      ['Retirement date', answers.retirementDate],
    ]),
  ],
});
