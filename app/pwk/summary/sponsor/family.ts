import { parentLines } from '../both-spouses';
import { blocksAfterYes, nameLines, type SponsorPart } from '../summary-data';

export const family: SponsorPart = (card, { sponsor: { firstName } }) => ({
  title: 'Family',
  shortTitle: 'Family',
  anchor: 'family',
  cards: [
    card('SponsorMotherComponent', 'mother-sc', `${firstName}'s mother`, (answers) =>
      parentLines('Mother', answers.motherName, answers),
    ),
    card('SponsorFatherComponent', 'father-sc', `${firstName}'s father`, (answers) =>
      parentLines('Father', answers.fatherName, answers),
    ),
    card('SponsorPrevMarriageComponent', 'prior-marriage-sc', `${firstName}'s Prior Marriages`, (answers) =>
      blocksAfterYes(answers.yesNoPrevMarriages, 'Prior marriage', answers.prevMarriages, (marriage) => [
        ...nameLines(marriage.priorSpouseName, 'Prior spouse'),
        ['Date prior marriage legally ended', marriage.formerMarriageEndDate],
      ]),
    ),
  ],
});
