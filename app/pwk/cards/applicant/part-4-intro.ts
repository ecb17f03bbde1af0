import { Component } from '@angular/core';
import { NavigationButtonsComponent } from '../../shell/navigation-buttons';
import { InfoCardBase } from '../kit/card-base';
import { PartIntroComponent } from '../kit/part-intro';

@Component({
  selector: 'app-part4-intro',
  imports: [NavigationButtonsComponent, PartIntroComponent],
  template: `
    <part-intro
      partGreeting="You're the best!"
      partInfo="Now, moving on to {{ ss.alien.firstName }}'s employment history."
      emoji="heart"
    />
    <navigation-buttons />
  `,
})
export class Part4IntroComponent extends InfoCardBase {}
