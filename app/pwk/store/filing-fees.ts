import type { FilingFeeRecord } from '../../common/print-messages';

/** Whole dollars. */
export const FilingFees: FilingFeeRecord = { i130: 675, i485: 1440, i131: 630, i765: 260 };
