import type { DialogSet } from './dialogs';

/** None where the system has no program for them. */
export function systemDialogs(): DialogSet | undefined {
  return undefined;
}
