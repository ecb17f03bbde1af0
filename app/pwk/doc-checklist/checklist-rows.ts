import type { Rule } from './case-facts';

/** The document list that an item joins: a form's, or the civil documents for the National Visa Center. */
export type DistributionKey = 'i130' | 'i131' | 'i485' | 'i765' | 'i864' | 'nvcCivil';

/** How many copies go to which list. */
export type Distribution = Readonly<Partial<Record<DistributionKey, number>>>;

export interface ChecklistItemSpec {
  readonly id: string;
  /** Markup, as are the details. */
  readonly display: string;
  readonly details: string | null;
  /** An item with neither of these two can be skipped at will. */
  readonly required?: boolean;
  readonly requiredIfAvailable?: boolean;
  /** Takes the place of the category's. */
  readonly distribution?: Distribution;
  /** Plain text; the letter shows the display text where this is missing. */
  readonly coverLetterName?: string;
  readonly applicable?: Rule;
}

export interface ChecklistCategory {
  readonly name: string;
  readonly applicable?: Rule;
  readonly distribution?: Distribution;
  readonly cards: readonly ChecklistItemSpec[];
}
