import { describe, expect, it } from 'vitest';
import { admissionClasses, diplomatClasses } from './admission-classes';

describe('classes of admission', () => {
  it('stand once each, in the order of their codes', () => {
    const codes = admissionClasses.map((row) => row.split(' - ')[0]);
    expect(codes.length).toBeGreaterThanOrEqual(154);
    expect(codes).toEqual([...new Set(codes)].sort());
  });

  it.each([
    ['A1 - AMBASSADOR, DIPLOMAT', true],
    ['E2C - CNMI INVESTOR', true],
    ['E2S - SPOUSE OF E-2', true],
    ['N4 - OFFICIALS OF NATO ', true],
    ['N4 - OFFICIALS OF NATO', false],
    ['A1', false],
    ['AS - ASYLUM', false],
    ['EWI - ENTRY WITHOUT INSPECTION', false],
    ['GB - VISITOR WITHOUT A VISA 15 DAYS', false],
  ])('tell diplomats by the whole row: %j %s', (row, expected) => {
    expect(diplomatClasses.includes(row)).toBe(expected);
  });
});
