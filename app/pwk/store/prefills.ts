import { readCard } from './card-models';
import type { Payload } from './save-record';
import type { SessionService } from './session-service';

export function prefillENote(store: SessionService, basicInfo: Payload): void {
  const { alienMobile, alienEmail } = readCard(store, 'BasicInfoComponent', basicInfo, true);
  fillGaps(store, 'ENotificationComponent', { phoneENote: alienMobile?.value, emailENote: alienEmail?.value });
  const survey = store.cardStash['PwkSurveyComponent']?.payload;
  if (alienEmail && survey) survey['replyEmail'] = alienEmail.value;
}

export function prefillENoteSponsor(store: SessionService, basicInfo: Payload): void {
  const { sponsorMobile, sponsorEmail } = readCard(store, 'SponsorBasicInfoComponent', basicInfo, true);
  fillGaps(store, 'SponsorENotificationComponent', {
    phoneENote: sponsorMobile?.value,
    emailENote: sponsorEmail?.value,
  });
}

function fillGaps(store: SessionService, card: string, answers: Record<string, string | undefined>): void {
  const payload = store.cardStash[card]?.payload;
  if (!payload) return;
  for (const [key, answer] of Object.entries(answers)) if (answer && !payload[key]) payload[key] = answer;
}
