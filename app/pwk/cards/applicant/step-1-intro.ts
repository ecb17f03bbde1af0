import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { statePages, uscisPages } from '../../../common/outside-pages';
import { officialFormPage } from '../../../common/outside-sites';
import { base64images } from '../../inline-images/base64-images';
import { StepOverviewComponent, type ListedForm, type Source } from '../blocks/step-overview';
import { InfoCardBase } from '../kit/card-base';

const sourcesOnSpouses: readonly Source[] = [
  {
    text: 'Bringing Spouses to Live in the United States as Permanent Residents',
    address: uscisPages.bringingSpouses,
  },
  { text: 'Green Card Overview', address: uscisPages.greenCard },
];
const sourceOnPetition = { text: 'I-130, Petition for Alien Relative', address: officialFormPage('I-130') };

const sourcesInUs: readonly Source[] = [
  ...sourcesOnSpouses,
  { text: 'Adjustment of Status', address: uscisPages.adjustmentOfStatus },
  { text: 'Travel Documents', address: uscisPages.travelDocuments },
  { text: 'Employment Authorization Document', address: uscisPages.workPermit },
  sourceOnPetition,
  { text: 'G-1145, E-Notification of Application/Petition Acceptance', address: uscisPages.g1145 },
  { text: 'USCIS Public Policy Manual Chapter 3', address: uscisPages.publicCharge },
  { text: 'USCIS Policy Manual Public Charge Appendix Page 1', address: uscisPages.publicChargeAppendix },
];

const sourcesAbroad: readonly Source[] = [
  ...sourcesOnSpouses,
  { text: 'Consular Processing', address: uscisPages.consularProcessing },
  sourceOnPetition,
  { text: 'The Immigrant Visa Process', address: statePages.immigrantVisaProcess },
  { text: 'Immigrant Visa Process - Choose an Agent', address: statePages.immigrantVisaProcess },
  { text: 'Immigrant Visa Process - Submit Visa Application Form', address: statePages.immigrantVisaProcess },
  { text: 'Immigrant Visa Process - Prepare for the Interview', address: statePages.prepareForInterview },
];

@Component({
  selector: 'app-card0',
  imports: [RouterLink, StepOverviewComponent],
  templateUrl: './step-1-intro.html',
})
export class Step1IntroComponent extends InfoCardBase {
  readonly stepImg = base64images.step1IntroImg;
  readonly visaFormPage = statePages.visaForms;

  getApplicantFormListTitle(): string {
    const { firstName } = this.ss.alien;
    return this.ss.alienIsInUs
      ? `See the list of forms we will help ${firstName} complete`
      : `See the list of forms ${firstName} needs to submit`;
  }

  get forms(): ListedForm[] {
    const { firstName } = this.ss.alien;
    const supplement = {
      title: 'Form I-130A - Supplemental Information for Spouse Beneficiary',
      address: officialFormPage('I-130'),
      use: `Used to collect additional information for a spouse beneficiary (${firstName}) of Form I-130, Petition for Alien Relative`,
    };
    if (!this.ss.alienIsInUs) return [supplement];
    return [
      {
        title: 'Form I-485 - Application to Register Permanent Residence or Adjust Status',
        address: officialFormPage('I-485'),
        use: `Used by a person in the United States (${firstName}) to apply for lawful permanent resident status (commonly known as Green Card)`,
      },
      {
        title: 'Form I-765 - Application for Employment Authorization',
        address: officialFormPage('I-765'),
        isOptional: true,
        use: `Used to request employment authorization and an Employment Authorization Document (EAD) to authorize ${firstName} to work in the United States while ${firstName}'s Form I-485 is pending.`,
      },
      {
        title: 'Form I-131 - Application for Travel Document',
        address: officialFormPage('I-131'),
        isOptional: true,
        use: `Used to apply for an Advance Parole Document to allow ${firstName} to return to the United States after temporary foreign travel while ${firstName}'s Form I-485 is pending`,
      },
      supplement,
      {
        title: 'Form G-1145 - e-Notification of Application/Petition Acceptance',
        address: uscisPages.g1145,
        isOptional: true,
        use: `Used to request an electronic notification (e-Notification) when U.S. Citizenship and Immigration Services (USCIS) accepts ${firstName}'s immigration application`,
      },
    ];
  }

  get sources(): readonly Source[] {
    return this.ss.alienIsInUs ? sourcesInUs : sourcesAbroad;
  }
}
