import { Component } from '@angular/core';
import { RouterLink } from '@angular/router';
import { statePages, uscisPages } from '../../../common/outside-pages';
import { officialFormPage } from '../../../common/outside-sites';
import { GuideBase } from '../../cards/kit/guide-base';
import { IntroPageComponent } from '../../cards/kit/intro-page';
import { DocumentParts } from '../kit/document-parts';

@Component({
  selector: 'app-intro-step3',
  imports: [DocumentParts, IntroPageComponent, RouterLink],
  templateUrl: './collect-documents-intro.html',
})
export class IntroStep3Component extends GuideBase {
  readonly componentName = 'IntroStep3Component';
  readonly uscis = uscisPages;
  readonly collectDocuments = statePages.collectDocuments;
  readonly affidavitPage = officialFormPage('I-864');

  get topics(): string[] {
    const alien = this.ss.alien.firstName;
    const sponsor = this.ss.sponsor.firstName;
    switch (this.filing) {
      case 'citizenInUS':
        return [];
      case 'lprInUS 2':
        return [
          'Additional passport-style photos',
          'Identification Documents',
          `Proof of ${alien}'s immigration status`,
          'Proof of financial support',
          `Proof of ${alien}'s self-sufficiency`,
          `${alien}'s medical examination`,
          `${alien}'s birth certificate`,
          `${alien}'s Self-Sufficiency Statement`,
          `${alien}'s Adjustment of Status Discretionary Packet`,
        ];
      case 'abroad 2':
        return [
          'Financial evidence',
          `Civil documents (part 1) - ${alien} and ${sponsor}'s documents`,
          `Civil documents (part 2) - ${alien}'s police certificates`,
        ];
      default:
        return [
          'Marriage documents',
          `Proof of ${sponsor}'s ${this.ss.sponsorIsCitizen ? 'U.S. citizenship' : 'Green Card status'}`,
          'Passport-style photos',
          'Proof of bona fide marriage',
        ];
    }
  }
}
