import { Component } from '@angular/core';
import { NavigationButtonsComponent } from '../../shell/navigation-buttons';
import { InfoCardBase } from '../kit/card-base';
import { PartIntroComponent } from '../kit/part-intro';

@Component({
  selector: 'app-part3-intro',
  imports: [NavigationButtonsComponent, PartIntroComponent],
  template: `
    <part-intro
      partGreeting="Excellent progress!"
      partInfo="Next, we'll go over some family information."
      emoji="blushSmile"
    />
    <navigation-buttons />
  `,
})
export class Part3IntroComponent extends InfoCardBase {}
