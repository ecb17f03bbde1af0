import { itemsOf } from '../answer-kinds';
import { cardModel } from '../card-model';
import { makeAddressField } from '../schema-field';
import { jobRows } from '../spouse-rows';
import { Address } from '../values/address';
import { Atom } from '../values/atom';
import { MyDate } from '../values/my-date';
import { pastDate } from '../values/past-date';
import { MyBoolean, YesNo } from '../values/yes-no';

const jobs = itemsOf({ rows: jobRows });

export class FiveYearEmploymentModel extends cardModel({
  card: 'FiveYearEmploymentComponent',
  step: 1,
  part: 4,
  rows: {
    hadNoJob: { type: MyBoolean },
    jobs: { type: jobs, shown: (card) => card.hadNoJob.isFalse },
  },
}) {
  get currentJobs() {
    return this.jobs.filter((job) => job.isCurrentJob.isTrue);
  }
}

const workedAbroad = (card: { yesNoWorkedAbroad: YesNo }) => card.yesNoWorkedAbroad.isTrue;

export class EmploymentAbroadModel extends cardModel({
  card: 'EmploymentAbroadComponent',
  step: 1,
  part: 4,
  rows: {
    yesNoWorkedAbroad: { type: YesNo },
    employerName: { type: Atom, shown: workedAbroad },
    employerAddress: { type: Address, stored: makeAddressField('foreign'), shown: workedAbroad },
    occupation: { type: Atom, shown: workedAbroad },
    jobStartDate: { type: pastDate, shown: workedAbroad },
    jobEndDate: { type: MyDate, since: 'jobStartDate', shown: workedAbroad },
  },
}) {}

const unemployments = itemsOf({
  rows: {
    startDate: { type: pastDate },
    isCurrent: { type: MyBoolean },
    endDate: { type: MyDate, since: 'startDate', shown: (period) => period.isCurrent.isFalse },
    sourceOfSupport: { type: Atom },
  },
});

export class UnemploymentModel extends cardModel({
  card: 'UnemploymentComponent',
  step: 1,
  part: 4,
  rows: {
    yesNoEverUnemployed: { type: YesNo },
    // Unlike other lists it also stands while the question is unanswered.
    unemployments: { type: unemployments, shown: (card) => !card.yesNoEverUnemployed.isFalse },
  },
}) {}

export class RetirementModel extends cardModel({
  card: 'RetirementComponent',
  step: 1,
  part: 4,
  rows: {
    yesNoRetired: { type: YesNo },
    startDate: { type: pastDate, shown: (card) => card.yesNoRetired.isTrue },
    sourceOfSupport: { type: Atom, shown: (card) => card.yesNoRetired.isTrue },
  },
}) {}

const schools = itemsOf({
  rows: {
    schoolName: { type: Atom },
    schoolAddress: { type: Address, stored: makeAddressField('US') },
    startDate: { type: pastDate },
    isCurrent: { type: MyBoolean },
    endDate: { type: MyDate, since: 'startDate', shown: (school) => school.isCurrent.isFalse },
  },
});

export class FiveYearSchoolModel extends cardModel({
  card: 'FiveYearSchoolComponent',
  step: 1,
  part: 4,
  rows: {
    hadNoEducation: { type: MyBoolean },
    schools: { type: schools, shown: (card) => card.hadNoEducation.isFalse },
  },
}) {
  /** The schools still attended. */
  get currentJobs() {
    return this.schools.filter((school) => school.isCurrent.isTrue);
  }
}

const attendedAbroad = (card: { yesNoAbroad: YesNo }) => card.yesNoAbroad.isTrue;

export class SchoolAbroadModel extends cardModel({
  card: 'SchoolAbroadComponent',
  step: 1,
  part: 4,
  rows: {
    yesNoAbroad: { type: YesNo },
    schoolName: { type: Atom, shown: attendedAbroad },
    schoolAddress: { type: Address, stored: makeAddressField('foreign'), shown: attendedAbroad },
    startDate: { type: pastDate, shown: attendedAbroad },
    endDate: { type: MyDate, since: 'startDate', shown: attendedAbroad },
  },
}) {}
