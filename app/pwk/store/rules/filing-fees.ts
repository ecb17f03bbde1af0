import type { FilingFeeRecord } from '../../../common/print-messages';

/** Whole dollars, paid to USCIS with each form. */
export const FilingFees: FilingFeeRecord = { i130: 675, i485: 1440, i131: 630, i765: 260 };

/** What an applicant abroad pays besides, in whole dollars. */
export const VisaFees = { visaApplication: 325, affidavitOfSupport: 120, immigrant: 235 };

const dollars = (...fees: number[]) => `$${fees.reduce((sum, fee) => sum + fee).toLocaleString('en-US')}`;

/** Of a whole application: in the United States, with the forms that are a choice and without them. */
export function totalFees(isInUs: boolean): string {
  const { i130, i485, i131, i765 } = FilingFees;
  if (!isInUs) return dollars(i130, ...Object.values(VisaFees));
  return `${dollars(i130, i485)} – ${dollars(i130, i485, i131, i765)}`;
}
