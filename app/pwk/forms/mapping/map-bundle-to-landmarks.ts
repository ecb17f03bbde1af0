import type { FormBundle } from '../form-bundle';
import { LandmarkMapper, type MappingPayload } from '../landmark-mapper';
import { formsWithAdditionalInfo, mapAdditionalTexts } from './additional-texts';
import { mapApplicant } from './applicant';
import { applicantHistory, mapApplicantHistory } from './applicant-history';
import { readCards } from '../../facts/cards';
import { mapEligibilityQuestions } from './eligibility-questions';
import { mapPayment } from './payment';
import { mapPetitionsAndPublicCharge } from './petitions-and-public-charge';
import { mapSponsor, sponsorHistory } from './sponsor';

/** Decides which answer goes to which place of the government forms, for all forms at once. */
export function mapBundleToLandmarks(bundle: FormBundle, quiet = false): MappingPayload {
  const cards = readCards(bundle);
  const mapper = new LandmarkMapper(formsWithAdditionalInfo);
  const applicant = applicantHistory(cards, bundle);
  const sponsor = sponsorHistory(cards);

  mapApplicant(mapper, cards, bundle);
  mapApplicantHistory(mapper, cards, bundle, applicant);
  mapSponsor(mapper, cards, bundle, sponsor);
  mapPetitionsAndPublicCharge(mapper, cards, bundle);
  mapEligibilityQuestions(mapper, cards);
  mapPayment(mapper, cards, bundle);
  mapAdditionalTexts(mapper, cards, bundle, applicant, sponsor);

  mapper.checkSanity(quiet);
  return mapper.payload;
}
