import { Component } from '@angular/core';
import { statePages, uscisPages } from '../../../common/outside-pages';
import { officialFormPage } from '../../../common/outside-sites';
import { StepOverviewComponent, type ListedForm, type Source } from '../blocks/step-overview';
import { InfoCardBase } from '../kit/card-base';

const sourcesFor = (howToApply: Source): readonly Source[] => [
  {
    text: 'Bringing Spouses to Live in the United States as Permanent Residents',
    address: uscisPages.bringingSpouses,
  },
  { text: 'Green Card Overview', address: uscisPages.greenCard },
  howToApply,
  { text: 'Affidavit of Support', address: uscisPages.affidavitOfSupport },
  { text: 'G-1145, E-Notification of Application/Petition Acceptance', address: uscisPages.g1145 },
];

const sourcesInUs = sourcesFor({ text: 'Adjustment of Status', address: uscisPages.adjustmentOfStatus });

const sourcesAbroad: readonly Source[] = [
  ...sourcesFor({ text: 'Consular Processing', address: uscisPages.consularProcessing }),
  { text: 'The Immigrant Visa Process', address: statePages.immigrantVisaProcess },
  { text: 'The Immigrant Visa Process - Submit a Petition', address: statePages.submitPetition },
  {
    text: 'The Immigrant Visa Process - Collect Financial Documents',
    address: statePages.collectDocuments,
  },
];

@Component({
  selector: 'app-step2-intro',
  imports: [StepOverviewComponent],
  template: `
    <step-overview
      [person]="ss.sponsor"
      [stepImg]="stepImg"
      [listTitle]="getSponsorFormListTitle()"
      [forms]="forms"
      [submitted]="['Forms I-130 and G-1145', 'Form I-864']"
      [sources]="ss.alienIsInUs ? sourcesInUs : sourcesAbroad"
    >
      <img src="assets/icons/emojis/strong.png" alt="💪" />
    </step-overview>
  `,
})
export class SponsorStep2IntroComponent extends InfoCardBase {
  readonly stepImg = 'assets/icons/sponsor-info.jpg';
  readonly sourcesInUs = sourcesInUs;
  readonly sourcesAbroad = sourcesAbroad;

  getSponsorFormListTitle(): string {
    return `See the list of forms we will help ${this.ss.sponsor.firstName} complete`;
  }

  get forms(): ListedForm[] {
    const sponsor = this.ss.sponsor.firstName;
    const applicant = this.ss.alien.firstName;
    const petitioner = this.ss.sponsorIsCitizen ? 'citizen' : 'lawful permanent resident';
    return [
      {
        title: 'Form I-130 - Petition for Alien Relatives',
        address: officialFormPage('I-130'),
        use: `A ${petitioner} of the United States (${sponsor}) may file Form I-130, Petition for Alien Relative, with U.S. Citizenship and Immigration Services (USCIS) to establish the existence of a relationship to certain alien relatives (${applicant}) who wish to immigrate to the United States.`,
      },
      {
        title: 'Form I-864 - Affidavit of Support Under Section 213A of the INA',
        address: officialFormPage('I-864'),
        use: `This affidavit is required for most family-based immigrants (${applicant}) to show that they have adequate means of financial support and are not likely to become a public charge.`,
      },
      {
        title: 'Form G-1145 - e-Notification of Application/Petition Acceptance',
        address: uscisPages.g1145,
        isOptional: true,
        use: `Used to request an electronic notification (e-Notification) when USCIS accepts ${sponsor}'s immigration application`,
      },
    ];
  }
}
