import type { Leaf } from '../../model/answer-value';
import type { Atom } from '../../model/values/atom';
import { valueOf } from '../../facts/cards';
import { noCrimes, noSecurity } from '../../facts/question-lists';
import { said } from '../../facts/said';
import { inAdditionalInformation, type OpenPlaceRow } from './row';

const speaksOf = (pattern: RegExp, ...answers: Leaf<Atom>[]): boolean =>
  answers.some((answer) => pattern.test(valueOf(answer) ?? ''));

const workedWith = (words: string, pattern: RegExp) => [
  said('FiveYearEmployment', `A job with ${words}`, ({ jobs }) =>
    jobs.some(({ employerName, occupation }) => speaksOf(pattern, employerName, occupation)),
  ),
  said('EmploymentAbroad', `A job abroad with ${words}`, ({ employerName, occupation }) =>
    speaksOf(pattern, employerName, occupation),
  ),
];
const memberOf = (words: string, pattern: RegExp) =>
  said('Organization', `A member of ${words}`, ({ orgs }) => orgs.some(({ orgName }) => speaksOf(pattern, orgName)));

/** Neither the Salvation Army, Old Navy nor the Navy Federal Credit Union. */
const armed =
  /^(?!.*(salvation army|old navy|credit union)).*\b(army|navy|air force|armed forces|military|soldier|militia|police)/i;

/** Jobs and groups that a No to a whole list of questions would deny. */
export const workRows: readonly OpenPlaceRow[] = [
  {
    places: ['I-485 p15 9.26-27'],
    belongsThere:
      'whether a drug law was ever broken. Talk to a lawyer first: marijuana counts, wherever it is allowed',
    when: workedWith('marijuana', /cannabis|marijuana/i),
    yet: [noCrimes],
  },
  {
    places: ['I-485 p16 9.43.a', 'I-485 p17 9.50'],
    belongsThere: `whether there was training with weapons, or work for the military or the police. Explain a Yes ${inAdditionalInformation}`,
    when: [...workedWith('the military or the police', armed), memberOf('the military or the police', armed)],
    yet: [noSecurity],
  },
  {
    places: ['I-485 p17 9.48'],
    belongsThere: `whether there was work in a place where people are detained. Explain a Yes ${inAdditionalInformation}`,
    when: workedWith('a prison', /\b(prison|jail|detention|correctional)\b/i),
    yet: [noSecurity],
  },
  {
    places: ['I-485 p17 9.52'],
    belongsThere: `whether the applicant was ever in a Communist or totalitarian party, or linked to one. Explain a Yes ${inAdditionalInformation}`,
    when: [memberOf('a Communist group', /communis|komsomol|young pioneers/i)],
    yet: [noSecurity],
  },
];
