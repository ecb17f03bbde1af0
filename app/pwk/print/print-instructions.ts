import { NgTemplateOutlet } from '@angular/common';
import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { uscisPages } from '../../common/outside-pages';
import { helpPage, officialInstructions } from '../../common/outside-sites';
import { DetailsModalComponent } from '../cards/kit/details-modal';
import { ExpandItemComponent } from '../cards/kit/expand-item';
import type { GuideBase } from '../cards/kit/guide-base';
import { PacketListComponent } from './packet-list';

/** What to do with the forms and letters, and the questions that couples ask about them. */
@Component({
  selector: 'print-instructions',
  imports: [DetailsModalComponent, ExpandItemComponent, NgTemplateOutlet, PacketListComponent, RouterLink],
  templateUrl: './print-instructions.html',
  styles: `
    h2 {
      margin-top: 32px;
    }
    li + li {
      margin-top: 10px;
    }
  `,
})
export class PrintInstructionsComponent {
  readonly card = input.required<GuideBase>();
  readonly otherComputer = helpPage('/print-on-another-computer.html');
  readonly supportInstructions = officialInstructions('I-864');
  readonly allForms = uscisPages.allForms;
  readonly filingTips = uscisPages.filingTips;
}
