import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { SessionService } from '../../store/session-service';

/** Heading and picture at the top of a step's first page, or of a part's. */
@Component({
  selector: 'step-intro',
  template: `
    <h1 id="card-heading">
      @if (partTitle()) {
        {{ partTitle() }}
      } @else {
        Step {{ data()['stepNumber'] }} of {{ session.totalStepCount }} - {{ data()['stepName'] }}
      }
    </h1>
    <img [src]="stepImg()" alt="" />
  `,
  styles: `
    :host {
      display: block;
      text-align: center;
    }
    img {
      display: block;
      width: 40%;
      margin: 0 auto 1rem;
    }
  `,
})
export class StepIntroComponent {
  readonly partTitle = input('');
  readonly stepImg = input<string>();
  readonly session = inject(SessionService);
  readonly data = toSignal(inject(ActivatedRoute).data, { requireSync: true });
}
