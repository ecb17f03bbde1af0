import type { ChecklistCategory } from './checklist-rows';
import {
  additionalDocuments,
  aosDiscretionaryPacket,
  birthCert,
  selfSufficiencyStatement,
} from './table/adjustment-documents';
import { proofOfFinancialSupport } from './table/financial-support';
import { governmentId } from './table/government-id';
import { proofOfImmigrationStatus } from './table/immigration-status';
import { jointActivities, marriageDocuments } from './table/marriage';
import { nvcCivilDocuments, nvcPoliceCert } from './table/nvc-documents';
import { passportPhotos, passportPhotosSubmission2LprInUs } from './table/passport-photos';
import { proofOfCitizenship, proofOfLpr } from './table/sponsor-status';

/** The order here is the order everywhere: on the cards, in the data file and on the letters. */
export const ChecklistTable: readonly ChecklistCategory[] = [
  passportPhotos,
  passportPhotosSubmission2LprInUs,
  proofOfCitizenship,
  proofOfLpr,
  nvcCivilDocuments,
  nvcPoliceCert,
  governmentId,
  proofOfImmigrationStatus,
  marriageDocuments,
  jointActivities,
  proofOfFinancialSupport,
  additionalDocuments,
  birthCert,
  selfSufficiencyStatement,
  aosDiscretionaryPacket,
];
