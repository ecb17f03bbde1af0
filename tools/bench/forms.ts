import { fillBundle } from '../../app/pwk/forms/fill-bundle';
import { cases } from '../../app/pwk/forms/testing/cases';
import { median } from '../median';

export function rows() {
  const times = Array.from({ length: 100 }, () => {
    const begin = performance.now();
    fillBundle(cases.citizenInUS);
    return performance.now() - begin;
  });
  return [{ what: 'all forms filled from a full case', measured: `${median(times).toFixed(1)} ms`, target: '50 ms' }];
}
