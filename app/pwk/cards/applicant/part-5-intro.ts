import { Component } from '@angular/core';
import { NavigationButtonsComponent } from '../../shell/navigation-buttons';
import { InfoCardBase } from '../kit/card-base';
import { PartIntroComponent } from '../kit/part-intro';

@Component({
  selector: 'app-part5-intro',
  imports: [NavigationButtonsComponent, PartIntroComponent],
  template: `
    <part-intro
      partGreeting="Let's keep it going!"
      partInfo="Next, let's go over {{ ss.alien.firstName }}'s address history."
      emoji="angel"
    />
    <navigation-buttons />
  `,
})
export class Part5IntroComponent extends InfoCardBase {}
