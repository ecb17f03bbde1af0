import type { Router } from '@angular/router';
import type { SessionService } from '../../store/session-service';
import { storeInMemory } from '../../store/store-in-memory';
import type { CardBase } from './card-base';

/** A card as it opens, without a screen. */
export function openCard<Card extends CardBase>(
  Type: new (store: SessionService, router: Router) => Card,
  store = storeInMemory(),
): Card {
  const card = new Type(store, { url: '' } as Router);
  card.ngOnInit();
  return card;
}
