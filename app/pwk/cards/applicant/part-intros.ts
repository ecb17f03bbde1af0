import { Component } from '@angular/core';
import { NavigationButtonsComponent } from '../kit/navigation-buttons';
import { InfoCardBase } from '../kit/card-base';
import { PartIntroComponent } from '../kit/part-intro';

const introParts = [NavigationButtonsComponent, PartIntroComponent];

@Component({
  selector: 'app-card8',
  imports: introParts,
  template: `
    <part-intro partGreeting="You're doing great!" partInfo="Now, let's work through some immigration history." />
    <navigation-buttons />
  `,
})
export class Part2IntroComponent extends InfoCardBase {}

@Component({
  selector: 'app-part3-intro',
  imports: introParts,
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

@Component({
  selector: 'app-part4-intro',
  imports: introParts,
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

@Component({
  selector: 'app-part5-intro',
  imports: introParts,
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
