import { AddressType } from '../model/enumerations';
import { isNonEmptyString } from '../model/raw-input';
import { povertyGuidelineIncome } from './poverty-guideline';
import type { SessionService } from './session-service';

/** A sponsor abroad is measured by the highest guidelines. */
const stateForSponsorsAbroad = 'AK';

export function sponsorStateForIncome(store: SessionService): string | null {
  if (store.sponsorPhysicalAddressIsInUs === false || store.sponsorPlaceOfResidenceIsInUs === false) {
    return stateForSponsorsAbroad;
  }
  const { yesNoMail, residentialAddress } = store.SponsorResidentialAddressComponent;
  const address = yesNoMail.isTrue ? store.SponsorMailingAddressComponent.mailingAddress : residentialAddress;
  return address?.state ?? null;
}

export function sponsorMailingAddressIsInUs(store: SessionService): boolean | null {
  const type = store.SponsorMailingAddressComponent.mailingAddress?.addressType;
  if (type === AddressType.US) return true;
  return type === AddressType.foreign ? false : null;
}

export function minIncome(store: SessionService): number | null {
  return povertyGuidelineIncome(store.sponsorStateForIncome, store.sponsorYesNoMilitary, store.householdSize);
}

/** Proof of active duty counts when only the lower, military guideline is met. Null while that cannot be told. */
export function needsProofOfActiveDuty(store: SessionService): boolean | null {
  const military = store.sponsorYesNoMilitary;
  if (military === false) return false;
  const income = store.IncomeTestComponent.amountOfIncome;
  const state = store.sponsorStateForIncome;
  const size = store.householdSize;
  if (military === null || income === null || state === null || size === null) return null;
  const needed = povertyGuidelineIncome(state, false, size);
  return needed !== null && parseInt(income.content, 10) < needed;
}

const isSponsorKnown = (store: SessionService) =>
  store.sponsorYesNoMilitary !== null && isNonEmptyString(store.sponsorStateForIncome);

export function isIncomeTestPrereqComplete(store: SessionService): boolean {
  return isSponsorKnown(store) && !!store.householdSize;
}

/** The prerequisites are asked for only while something is missing; the income test follows once nothing is. */
export function toggleIncomeTestPrereqCard(store: SessionService): void {
  toggle(store, 'IncomeTestPrereqComponent', store.householdSize !== null && !isSponsorKnown(store));
}

export function toggleIncomeTestCard(store: SessionService): void {
  toggle(store, 'IncomeTestComponent', store.householdSize !== null && isSponsorKnown(store));
}

function toggle({ ws }: SessionService, card: string, isShown: boolean): void {
  if (isShown) ws.enable(card);
  else ws.disable(card);
}
