import { Component, inject } from '@angular/core';
import { Router } from '@angular/router';
import { NavigationButtonsComponent } from '../cards/kit/navigation-buttons';
import { PlaceholderView } from './placeholder-view';

/** Stands for a page that is still to be built, so that the whole wizard can be walked. */
@Component({
  selector: 'app-placeholder',
  imports: [NavigationButtonsComponent],
  template: `
    <h1>{{ name }}</h1>
    <p class="lead">This page is still to be built.</p>
    @if (isInWizard) {
      <navigation-buttons />
    }
  `,
})
export class PlaceholderComponent {
  readonly name = inject(PlaceholderView);
  readonly isInWizard = inject(Router).url.includes('step/');
}
