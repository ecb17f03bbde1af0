import { Component } from '@angular/core';
import { officialFormPage } from '../../common/outside-sites';

/** The amount changes every year. */
@Component({
  selector: 'minimum-income-check',
  template: `
    Double check that the minimum income requirement amount you are using for Form I-864 is up-to-date by visiting the
    <a [href]="guidelines" target="_blank">HHS Poverty Guidelines for Affidavit of Support</a> page.
  `,
})
export class MinimumIncomeCheckComponent {
  readonly guidelines = officialFormPage('I-864P');
}
