import { parentLines } from '../both-spouses';
import { blocksAfterYes, nameLines, type ApplicantPart } from '../summary-data';

export const family: ApplicantPart = (card, { alien: { firstName }, alienIsInUs }) => ({
  title: 'Family',
  shortTitle: 'Family',
  anchor: 'family',
  cards: [
    card('AlienMotherComponent', 'alien-mother-sc', `${firstName}'s mother`, (answers) =>
      parentLines('Mother', answers.motherName, answers),
    ),
    card('AlienFatherComponent', 'alien-father-sc', `${firstName}'s father`, (answers) =>
      parentLines('Father', answers.fatherName, answers),
    ),
    card('CurrentMarriageComponent', 'current-marriage-sc', `${firstName}'s Current Marriage`, (answers) => [
      ['Date of marriage', answers.dateOfMarriage],
      [
        'Place of Marriage',
        [
          ['City/town', answers.cityOfMarriage],
          ['State', answers.stateOfMarriage],
          ['Province', answers.provinceOfMarriage],
          ['Country', answers.countryOfMarriage],
        ],
      ],
      [
        `Is ${firstName}'s spouse a current member of the U.S. armed forces or U.S. Coast Guard?`,
        answers.spouseIsInArmy,
      ],
    ]),
    card('PrevMarriageComponent', 'alien-prior-marriages', `${firstName}'s Prior Marriages`, (answers) =>
      blocksAfterYes(answers.yesNoPrevMarriages, 'Prior marriage', answers.prevMarriages, (marriage) => [
        ...nameLines(marriage.priorSpouseName, 'Prior spouse'),
        ['Prior spouse date of birth', marriage.formerSpouseBirthDate],
        alienIsInUs && ['Prior spouse country of birth', marriage.priorSpouseCountryOfBirth],
        alienIsInUs && ['Prior spouse country of citizenship or nationality', marriage.priorSpouseCountryOfCitizenship],
        ['Date of prior marriage', marriage.formerMarriageDate],
        ['City/town of prior marriage', marriage.cityOfFormerMarriage],
        ['State/province of prior marriage', marriage.stateOfFormerMarriage],
        ['Country of prior marriage', marriage.countryOfFormerMarriage],
        ['Date prior marriage legally ended', marriage.formerMarriageEndDate],
        ['City/town of marriage termination', marriage.cityOfMarriageEnd],
        ['State/province of marriage termination', marriage.stateOfMarriageEnd],
        ['Country of marriage termination', marriage.countryOfMarriageEnd],
        alienIsInUs && ['How the marriage ended', marriage.priorSpouseMarriageEndReasonC],
      ]),
    ),
    card('AlienChildrenComponent', 'alien-children-sc', `${firstName}'s children`, (answers) =>
      blocksAfterYes(answers.yesNoChildren, 'Child', answers.children, (child) => [
        ...nameLines(child.childName, 'Child'),
        ['Child date of birth', child.childBirthDate],
        ['Child country of birth', child.childBirthCountry],
        ['Child Alien Number', child.childANum],
        [`Child's relationship to ${firstName}`, child.relationship],
        ['Is this child also applying now on a separate Form I-485?', child.isApplying],
      ]),
    ),
  ],
});
