import { fullCase } from '../../app/pwk/model/testing/full-case';
import type { SessionService } from '../../app/pwk/store/session-service';
import { storeInMemory } from '../../app/pwk/store/store-in-memory';

/** A couple who have registered and answered nothing yet. */
export function begunRun(): SessionService {
  const store = storeInMemory();
  store.saveScreenQuestionAnswers('Ana', 'Ben');
  store.saveCreateAccountInfo('ana@example.com', true, false);
  store.updateCurrentCategory();
  return store;
}

const nextYear = { date: { year: new Date().getFullYear() + 1, month: 6, day: 15 } };

/**
 * A couple who have answered everything and need nothing more than we cover, to start with:
 * `startApplication({ data: savedRun().stuffToSave() })`.
 */
export function savedRun(): SessionService {
  const store = begunRun();
  Object.assign(
    store.cardStash,
    fullCase({
      PublicCharge2022Component: { yesNoEverReceivedBenefits: { yesNo: false } },
      // What has passed would be asked again.
      LastEntryComponent: { currentStatusExpiration: nextYear },
      TravelAuthComponent: { departureDate: nextYear },
    }),
  );
  store.formsAreCorrect = true;
  store.formsAreCorrectSubmission2 = true;
  store.householdSize = 2;
  store.updateCurrentCategory();
  return store;
}
