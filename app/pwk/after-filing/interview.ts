import { Component } from '@angular/core';
import { statePages, uscisPages } from '../../common/outside-pages';
import { InfoCardBase } from '../cards/kit/card-base';
import { GuidePageComponent } from '../cards/kit/guide-page';
import { SourceLineComponent } from '../cards/kit/source-line';

@Component({
  selector: 'app-green-card-interview',
  imports: [GuidePageComponent, SourceLineComponent],
  templateUrl: './interview.html',
})
export class GreenCardInterviewComponent extends InfoCardBase {
  readonly componentName = 'GreenCardInterviewComponent';
  readonly uscis = uscisPages;
  readonly state = statePages;
}
