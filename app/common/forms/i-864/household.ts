import type { Answer } from '../page-source';

/** About the children whom the sponsor sponsors as well. */
export const familyMembers: Answer = { afterNo: 'sponsor_sponsors_children', answer: 'N/A' };

/** About relatives' income and anybody's assets, which help a sponsor who earns too little. */
export const otherMeans: Answer = { afterNo: 'sponsor_needs_other_means', answer: 'N/A' };
