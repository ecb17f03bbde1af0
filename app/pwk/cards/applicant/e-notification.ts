import { Component } from '@angular/core';
import { ENotificationQuestions, makeENotificationForm } from '../blocks/e-notification';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';

@Component({
  selector: 'app-e-notification',
  imports: [CardParts, ENotificationQuestions],
  template: `
    <card-frame [card]="this" heading="E-notification option">
      <e-notification [form]="sessionForm" [person]="person" />
      <source-line forms="G-1145" />
    </card-frame>
  `,
})
export class ENotificationComponent extends CardBase {
  readonly componentName = 'ENotificationComponent';
  readonly sessionForm = makeENotificationForm();
}
