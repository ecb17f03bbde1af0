import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { uscisPages } from '../../common/outside-pages';
import { officialFormPage } from '../../common/outside-sites';
import { ExpandItemComponent } from '../cards/kit/expand-item';
import type { Filing, GuideBase } from '../cards/kit/guide-base';

const withI485: Filing[] = ['citizenInUS', 'lprInUS 2'];

/** Forms whose edition the couple should look up, with the cases that use them. */
const formPages: { label: string; title: string; address: string; filings: Filing[] }[] = [
  {
    label: 'Form I-130 and I-130A',
    title:
      'Form I-130 Petition for Alien Relative and Form I-130A - Supplemental Information for Spouse Beneficiary share the same web page',
    address: officialFormPage('I-130'),
    filings: ['citizenInUS', 'lprInUS 1', 'abroad 1'],
  },
  {
    label: 'Form I-485',
    title: 'Application to Register Permanent Residence or Adjust Status',
    address: officialFormPage('I-485'),
    filings: withI485,
  },
  {
    label: 'Form I-864',
    title: 'Affidavit of Support Under Section 213A of the INA',
    address: officialFormPage('I-864'),
    filings: [...withI485, 'abroad 2'],
  },
  {
    label: 'Form I-765',
    title: 'Application for Employment Authorization',
    address: officialFormPage('I-765'),
    filings: withI485,
  },
  {
    label: 'Form I-131',
    title: 'Application for Travel Document',
    address: officialFormPage('I-131'),
    filings: withI485,
  },
  {
    label: 'Form G-1145',
    title: 'e-Notification of Application/Petition Acceptance',
    address: uscisPages.g1145,
    filings: ['citizenInUS', 'lprInUS 1', 'lprInUS 2', 'abroad 1'],
  },
];

/** What to look after before and after printing. */
@Component({
  selector: 'print-reminders',
  imports: [ExpandItemComponent, RouterLink],
  templateUrl: './print-reminders.html',
  styleUrl: './print-reminders.css',
})
export class PrintRemindersComponent {
  readonly card = input.required<GuideBase>();

  formPages() {
    return formPages.filter(({ filings }) => filings.includes(this.card().filing));
  }
}
