import { Component } from '@angular/core';
import { BiographicInfoCard } from '../blocks/biographic-info';
import { CardParts } from '../kit/card-parts';

@Component({
  selector: 'app-biographic-info',
  imports: [CardParts],
  templateUrl: '../blocks/biographic-info.html',
})
export class SponsorBiographicInfoComponent extends BiographicInfoCard {
  readonly componentName = 'SponsorBiographicInfoComponent';
  protected override readonly about = 'sponsor';
  readonly forms = 'I-130';
}
