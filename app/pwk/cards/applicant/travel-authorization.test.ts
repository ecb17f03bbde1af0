import { expect, it } from 'vitest';
import { storeInMemory } from '../../store/store-in-memory';
import { openCard } from '../kit/testing';
import { TravelAuthComponent } from './travel-authorization';

it.each([
  // travel, permit, refugee, proceedings: eligible by permit, refugee history, proceedings
  [true, true, false, null, [false, true, true]],
  [true, false, true, true, [true, false, false]],
  [true, null, null, null, [true, true, true]],
  [false, true, true, true, [true, true, true]],
] as const)('travels %s, permit %s, refugee %s, proceedings %s: %j', (travels, permit, refugee, proceedings, flags) => {
  const store = storeInMemory();
  openCard(TravelAuthComponent, store).sessionForm.patchValue({
    yesNoTravel: { yesNo: travels },
    yesNoPermit: { yesNo: permit },
    yesNoRefugeeStatus: { yesNo: refugee },
    yesNoProceeding131: { yesNo: proceedings },
  });
  expect([store.eligibleTravelAuth, store.eligibleTravelRefugee, store.eligibleProc131]).toEqual(flags);
  expect(store.eligible).toBe(flags.every(Boolean));
});
