import type { AbstractControl } from '@angular/forms';

/** What to tell about a field now; null while it is not to be marked. */
export function validationMessages(control: AbstractControl, wasLeft: boolean): string[] | null {
  const wasEditedBefore = control.dirty && control.root.get('dirtyOnLoad')?.value === true;
  if (!control.invalid || !(wasLeft || wasEditedBefore)) return null;
  const messages = Object.entries(control.errors ?? {}).flatMap(([check, error]) => describe(check, error));
  return messages.length ? messages : null;
}

function describe(check: string, error: Record<string, unknown>): string[] {
  if (check === 'ngbDate') {
    const isWritten = /^\s*\d\d?\/\d\d?\/\d{4}\s*$/.test(String(error['invalid']));
    if (isWritten) return ['There is no such date. The month comes first: mm/dd/yyyy.'];
    if (!('invalid' in error)) return ['The date should be between 01/01/1900 and 12/31/2100.'];
    const lacksDay = /^\s*(\d\d?\/)?\d{4}\s*$/.test(String(error['invalid']));
    const advice = lacksDay ? ' Not sure of the day? Enter the one that comes closest.' : '';
    return ['The date should be in mm/dd/yyyy format.' + advice];
  }
  return Object.entries(error).map(([member, text]) => (member === 'msg' ? String(text) : 'Wrong entry'));
}
