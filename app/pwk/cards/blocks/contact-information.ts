import { Component, input } from '@angular/core';
import { FieldComponent } from '../kit/field';
import type { TextControl } from '../kit/form-controls';

/** Where USCIS can reach either spouse. */
@Component({
  selector: 'contact-information',
  imports: [FieldComponent],
  template: `
    <section class="inset">
      <h2>Contact Information</h2>
      <div class="fields">
        <field label="Daytime phone number" [control]="phone()" type="tel" autocomplete="tel" />
        <field label="Mobile phone number (if any)" [control]="mobile()" type="tel" autocomplete="tel" />
        <field class="wide" label="Email address (if any)" [control]="email()" type="email" autocomplete="email" />
      </div>
    </section>
  `,
})
export class ContactInformationComponent {
  readonly phone = input.required<TextControl>();
  readonly mobile = input.required<TextControl>();
  readonly email = input.required<TextControl>();
}
