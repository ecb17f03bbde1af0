import { Component } from '@angular/core';
import { NavigationButtonsComponent } from '../../shell/navigation-buttons';
import { InfoCardBase } from '../kit/card-base';
import { PartIntroComponent } from '../kit/part-intro';

@Component({
  selector: 'app-card8',
  imports: [NavigationButtonsComponent, PartIntroComponent],
  template: `
    <part-intro partGreeting="You're doing great!" partInfo="Now, let's work through some immigration history." />
    <navigation-buttons />
  `,
})
export class Part2IntroComponent extends InfoCardBase {}
