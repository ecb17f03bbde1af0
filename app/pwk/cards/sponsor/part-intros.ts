import { Component } from '@angular/core';
import { pagesOf, partsOf } from '../../../common/cited-places';
import { uscisPages } from '../../../common/outside-pages';
import { officialForm, officialFormPage, officialInstructions } from '../../../common/outside-sites';
import { InfoCardBase } from '../kit/card-base';
import { RecommendedLawyerComponent } from '../kit/recommended-lawyer';
import { NavigationButtonsComponent } from '../kit/navigation-buttons';
import { PartIntroComponent } from '../kit/part-intro';
import { SourceLineComponent } from '../kit/source-line';
import { IncomeShortfallComponent } from './income-shortfall';

const introParts = [NavigationButtonsComponent, PartIntroComponent];

@Component({
  selector: 'app-part5-intro',
  imports: introParts,
  template: `
    <part-intro
      partGreeting="Awesome job!"
      partInfo="Next, let's go over {{ ss.sponsor.firstName }}'s address history."
      emoji="blushSmile"
    />
    <navigation-buttons />
  `,
})
export class SponsorPart5IntroComponent extends InfoCardBase {}

@Component({
  selector: 'app-part6-intro',
  imports: [...introParts, IncomeShortfallComponent, RecommendedLawyerComponent, SourceLineComponent],
  templateUrl: './financial-support-intro.html',
})
export class SponsorPart6IntroComponent extends InfoCardBase {
  readonly form = officialForm('I-864');
  readonly instructions = officialInstructions('I-864');
  readonly guidelines = officialFormPage('I-864P');
  readonly contract = partsOf("I-864 Sponsor's Contract");
  readonly contractPages = pagesOf("I-864 Sponsor's Contract", 'I-864 I read English');
  readonly signaturePage = pagesOf("I-864 Sponsor's Signature");
  readonly uscisPages = uscisPages;
}

@Component({
  selector: 'app-card8',
  imports: introParts,
  template: `
    <part-intro
      partGreeting="The hard part is over!"
      partInfo="Now, let's work through some immigration history."
      emoji="thumbUp"
    />
    <navigation-buttons />
  `,
})
export class SponsorPart2IntroComponent extends InfoCardBase {}

@Component({
  selector: 'app-part3-intro',
  imports: introParts,
  template: `
    <part-intro
      partGreeting="You're really good at this!"
      partInfo="Next, we'll go over some family information."
      emoji="cool"
    />
    <navigation-buttons />
  `,
})
export class SponsorPart3IntroComponent extends InfoCardBase {}

@Component({
  selector: 'app-part4-intro',
  imports: introParts,
  template: `
    <part-intro
      partGreeting="We're almost done!"
      partInfo="Now, let's go over {{ ss.sponsor.firstName }}'s employment history."
      emoji="angel"
    />
    <navigation-buttons />
  `,
})
export class SponsorPart4IntroComponent extends InfoCardBase {}
