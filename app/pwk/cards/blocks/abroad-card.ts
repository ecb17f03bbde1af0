import type { SessionService } from '../../store/session-service';
import type { AddressGroup } from '../kit/form-controls';

/**
 * The last job or school abroad has a card of its own, which is asked only while the list of the last five years has
 * none. The kind of address alone decides, also for an entry that is otherwise empty.
 */
export function askUnlessListed(
  ss: SessionService,
  abroadCard: string,
  flag: 'hasPrevForeignJob' | 'hasPrevForeignEducation',
  listed: readonly (AddressGroup['value'] | undefined)[],
): void {
  ss[flag] = listed.some((address) => address?.addressTypeDropdown === 'foreign');
  ss.ws.setEnabled(abroadCard, !ss[flag]);
}
