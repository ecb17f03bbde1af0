import { Component } from '@angular/core';
import { uscisPages } from '../../common/outside-pages';
import { removalOfConditionsPage } from '../../common/outside-sites';
import { InfoCardBase } from '../cards/kit/card-base';
import { GuidePageComponent } from '../cards/kit/guide-page';
import { RemovalOfConditionsComponent } from '../cards/kit/removal-of-conditions';
import { SourceLineComponent } from '../cards/kit/source-line';
import { AddressChangeComponent } from './address-change';

@Component({
  selector: 'app-after-green-card-granted',
  imports: [AddressChangeComponent, GuidePageComponent, RemovalOfConditionsComponent, SourceLineComponent],
  templateUrl: './after-green-card.html',
})
export class AfterGreenCardGrantedComponent extends InfoCardBase {
  readonly componentName = 'AfterGreenCardGrantedComponent';
  readonly uscis = uscisPages;
  readonly removalOfConditionsPage = removalOfConditionsPage;
}
