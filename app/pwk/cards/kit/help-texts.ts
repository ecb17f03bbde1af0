import { fillPlaces } from '../../../common/cited-places';
import { aboutApplicant } from './help/about-applicant';
import { aboutSponsor } from './help/about-sponsor';
import { familyAndHomes } from './help/family-and-homes';
import { filing } from './help/filing';
import { financialSupport } from './help/financial-support';
import type { HelpEntry } from './help/help-entry';
import { immigrationHistory } from './help/immigration-history';
import { lastArrival } from './help/last-arrival';
import { permitsAndFees } from './help/permits-and-fees';
import { publicCharge } from './help/public-charge';
import { selfSufficiency } from './help/self-sufficiency';

export type { HelpEntry };

export const HelpTexts = {
  ...aboutApplicant,
  ...lastArrival,
  ...immigrationHistory,
  ...familyAndHomes,
  ...publicCharge,
  ...permitsAndFees,
  ...aboutSponsor,
  ...financialSupport,
  ...filing,
  ...selfSufficiency,
} satisfies Record<string, HelpEntry>;

export type HelpTopic = keyof typeof HelpTexts;

export function lookupHelpText(topic: string): HelpEntry | null {
  if (!Object.hasOwn(HelpTexts, topic)) return null;
  const { title, body } = HelpTexts[topic as HelpTopic];
  return { title, body: fillPlaces(body) };
}
