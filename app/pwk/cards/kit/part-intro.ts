import { Component, input } from '@angular/core';

const emojis = {
  smile: 'smile',
  blushSmile: 'blush-smile',
  angel: 'angel',
  cool: 'cool',
  star: 'star',
  thumbUp: 'thumb-up',
  heart: 'heart',
  scared: 'scared',
};

/** The greeting at the head of a part. */
@Component({
  selector: 'part-intro',
  template: `
    <h1 id="card-heading">{{ partGreeting() }}</h1>
    <img [src]="'assets/icons/emojis/' + emojis[emoji()] + '.png'" alt="" />
    @if (partInfo()) {
      <p>{{ partInfo() }}</p>
    }
  `,
  styles: `
    :host {
      display: block;
      padding: 24px 0 8px;
      text-align: center;
    }
    img {
      width: 6%;
      margin: 12px 0 20px;
    }
    p {
      max-width: none;
    }
  `,
})
export class PartIntroComponent {
  readonly partGreeting = input.required<string>();
  readonly partInfo = input<string | null>(null);
  readonly emoji = input<keyof typeof emojis>('smile');
  readonly emojis = emojis;
}
