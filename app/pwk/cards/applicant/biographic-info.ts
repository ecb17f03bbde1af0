import { Component } from '@angular/core';
import { BiographicInfoCard } from '../blocks/biographic-info';
import { CardParts } from '../kit/card-parts';

@Component({
  selector: 'app-biographic-info',
  imports: [CardParts],
  templateUrl: '../blocks/biographic-info.html',
})
export class BiographicInfoComponent extends BiographicInfoCard {
  readonly componentName = 'BiographicInfoComponent';
  readonly forms = 'I-485';
}
