import type { CoverLetterBundle, FilingFeeRecord } from '../../common/print-messages';
import type { AlienNumber } from '../model/values/agency-numbers';
import { Name } from '../model/values/name';
import type { CardStash } from './save-record';
import type { SessionService } from './session-service';

/** All that the government forms are filled from. The stash is the store's own: read it, never write to it. */
export interface FormBundle {
  alienIsInUs: boolean;
  sponsorIsCitizen: boolean;
  cardStash: CardStash;
  fees: FilingFeeRecord;
}

export function formBundle({ alienIsInUs, sponsorIsCitizen, cardStash, fees }: SessionService): FormBundle {
  return { alienIsInUs, sponsorIsCitizen, cardStash, fees };
}

export function coverLetterBundle(store: SessionService): CoverLetterBundle {
  const sponsor = store.SponsorBasicInfoComponent;
  const alien = store.BasicInfoComponent;
  const travels = store.wantsTravelAuthorization;
  const works = store.wantsWorkAuthorization;
  const byCard = store.isPayingWithCC;
  const byAch = store.isPayingWithACH;
  return {
    sponsorName: validName(store.SponsorLegalNameComponent.name),
    alienName: validName(store.LegalNameComponent.name),
    sponsorAlienNumberC: decorated(store.UsCitizenshipComponent.currentANum),
    alienAlienNumberC: decorated(store.I94NumberComponent.currentANum),
    sponsorPhoneNumberC: (sponsor.phoneNumber ?? sponsor.sponsorMobile)?.value ?? null,
    alienPhoneNumberC: (alien.phoneNumber ?? alien.alienMobile)?.value ?? null,
    sponsorDateOfBirthC: sponsor.birthDate?.format() ?? null,
    alienDateOfBirthC: alien.birthDate?.format() ?? null,
    sponsorIsUsCitizen: store.sponsorIsCitizen,
    doAlienENotification: store.ENotificationComponent.yesNoENote.isTrue,
    doSponsorENotification: store.SponsorENotificationComponent.yesNoENote.isTrue,
    doTravelAuthorization: travels,
    doWorkAuthorization: works,
    doPaperCheck: store.isPayingWithCheck,
    doG1450For130: byCard,
    doG1450For131: byCard && travels,
    doG1450For485: byCard,
    doG1450For765: byCard && works,
    doG1650For130: byAch,
    doG1650For131: byAch && travels,
    doG1650For485: byAch,
    doG1650For765: byAch && works,
    fees: store.fees,
    i130Items: [],
    i131Items: [],
    i485Items: [],
    i765Items: [],
    i864Items: [],
    ...documentLines(store),
  };
}

const validName = (name: Name) => (name.isValid ? name : Name.Empty).toBundle();
const decorated = (number: AlienNumber | null) => number && number.formatWithDecorator();

/** The lines of each packet under its name, such as `i130Items`. */
function documentLines(store: SessionService): Record<string, string[]> {
  const lists = [...store.cl.getPayloadForCoverLetter()].map(([key, items]) => [
    `${key}Items`,
    items
      .filter((item) => item.applicable(store) && item.categoryApplicability(store))
      .map((item) => store.fillTemplate(item.coverLetterTemplate) ?? ''),
  ]);
  return Object.fromEntries(lists);
}
