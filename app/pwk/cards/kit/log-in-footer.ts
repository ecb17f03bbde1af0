import { Component, inject, input } from '@angular/core';
import { licenseAgreementPage, privacyPolicyPage } from '../../../common/outside-sites';
import { SessionService } from '../../store/session-service';
import { environment } from '../../wizard/environment';

@Component({
  selector: 'log-in-footer',
  template: `
    <p>
      <a [href]="licenseAgreementPage">EULA</a> | <a [href]="privacyPolicyPage">Privacy</a> | Version
      {{ environment.version }} &copy; {{ getCurrentYear() }} PetitionWorks
      @if (environment.development || overridden_chatid) {
        * [{{ session.chatId }} (pe)]
      }
    </p>
  `,
  host: { role: 'contentinfo', '[class.under-card]': '!footerCentered()' },
  styleUrl: './log-in-footer.css',
})
export class LogInFooterComponent {
  readonly footerCentered = input(false);
  readonly session = inject(SessionService);
  readonly environment = environment;
  readonly licenseAgreementPage = licenseAgreementPage;
  readonly privacyPolicyPage = privacyPolicyPage;
  readonly overridden_chatid = window.desktopBridge.secret_prod_chatid_variable;

  getCurrentYear(): number {
    return new Date().getFullYear();
  }
}
