import type { Rule } from './case-facts';
import { always, ChecklistItem, ChecklistItemState, type UserDefinedCard } from './checklist-item';
import type { Distribution, DistributionKey } from './checklist-rows';
import { ChecklistTable } from './checklist-table';

/** The checklist as the data file holds it under `documents`. */
export interface ChecklistBundle {
  userDefinedCards: UserDefinedCard[];
  builtInCardState: Record<string, ChecklistItemState>;
  userDefinedCardState: Record<string, ChecklistItemState>;
}

export class ChecklistService {
  readonly __builtInCards: ChecklistItem[] = [];
  readonly __defaultDistribution = new Map<string, ReadonlySet<DistributionKey>>();
  readonly __defaultApplicability = new Map<string, Rule>();
  __userDefinedCards: ChecklistItem[] = [];
  __builtInCardState = new Map<string, ChecklistItemState>();
  __userDefinedCardState = new Map<string, ChecklistItemState>();

  constructor() {
    console.log('RUNNING ChecklistService ctor');
    for (const { name, applicable = always, distribution = {}, cards } of ChecklistTable) {
      const defaultKeys = keysOf(distribution);
      this.__defaultDistribution.set(name, defaultKeys);
      this.__defaultApplicability.set(name, applicable);
      for (const spec of cards) {
        const keys = spec.distribution ? keysOf(spec.distribution) : defaultKeys;
        this.__builtInCards.push(new ChecklistItem(spec, this, name, keys, applicable, false));
        this.__builtInCardState.set(spec.id, ChecklistItemState.Incomplete);
      }
    }
  }

  /** The items of each list that are not skipped, whether or not they apply to the case. */
  getPayloadForCoverLetter(): Map<DistributionKey, ChecklistItem[]> {
    const payload = new Map<DistributionKey, ChecklistItem[]>();
    for (const item of [...this.__builtInCards, ...this.__userDefinedCards]) {
      if (!this.isWanted(item.ID)) continue;
      for (const key of item.distribution) {
        const items = payload.get(key);
        if (items) items.push(item);
        else payload.set(key, [item]);
      }
    }
    return payload;
  }

  toBundle(): ChecklistBundle {
    return {
      userDefinedCards: this.__userDefinedCards.map((item) => item.toBundle()),
      builtInCardState: Object.fromEntries(this.__builtInCardState),
      userDefinedCardState: Object.fromEntries(this.__userDefinedCardState),
    };
  }

  /** Changes nothing when the bundle cannot be read. States of unknown items are kept and saved again. */
  loadBundle(bundle: ChecklistBundle): void {
    const builtInCardState = new Map(Object.entries(bundle.builtInCardState));
    for (const { ID, required } of this.__builtInCards) {
      const isNewer = !builtInCardState.has(ID);
      const becameRequired = required && builtInCardState.get(ID) === ChecklistItemState.Skipped;
      if (isNewer || becameRequired) builtInCardState.set(ID, ChecklistItemState.Incomplete);
    }
    const userDefinedCardState = new Map(Object.entries(bundle.userDefinedCardState));
    const cards = withIDsOfTheirOwn(bundle.userDefinedCards, userDefinedCardState);
    const userDefinedCards = cards.map((card) => this.userDefinedItem(card));

    this.__userDefinedCards = userDefinedCards;
    this.__builtInCardState = builtInCardState;
    this.__userDefinedCardState = userDefinedCardState;
  }

  cardsFor(category: string): ChecklistItem[] {
    return [...this.__builtInCards, ...this.__userDefinedCards].filter((item) => item.category === category);
  }

  cardByID(ID: string): ChecklistItem | undefined {
    return [...this.__builtInCards, ...this.__userDefinedCards].find((item) => item.ID === ID);
  }

  addUserDefinedCard(name: string, category: string): void {
    const taken = this.__userDefinedCards.map(({ ID }) => ID);
    const item = this.userDefinedItem({ ID: freeID(`USER_DEFINED_${name}`, taken), display: name, category });
    this.__userDefinedCardState.set(item.ID, ChecklistItemState.Incomplete);
    this.__userDefinedCards.push(item);
  }

  removeUserDefinedCard(ID: string): void {
    this.__userDefinedCards = this.__userDefinedCards.filter((item) => item.ID !== ID);
    this.__userDefinedCardState.delete(ID);
  }

  getState(ID: string): ChecklistItemState {
    const state = this.__builtInCardState.get(ID) ?? this.__userDefinedCardState.get(ID);
    if (state !== undefined) return state;
    console.log(`New ID. creating new state and setting it to incomplete: ${ID}`);
    this.__builtInCardState.set(ID, ChecklistItemState.Incomplete);
    return ChecklistItemState.Incomplete;
  }

  setState(ID: string, state: ChecklistItemState): void {
    console.log(`${ID} - set completed(${state})`);
    if (!this.__builtInCardState.has(ID) && this.__userDefinedCardState.has(ID)) {
      this.__userDefinedCardState.set(ID, state);
      return;
    }
    if (!this.__builtInCardState.has(ID)) console.log('NYA', this.__builtInCardState);
    this.__builtInCardState.set(ID, state);
  }

  private isWanted(ID: string): boolean {
    return [this.__builtInCardState, this.__userDefinedCardState].some(
      (states) => states.has(ID) && states.get(ID) !== ChecklistItemState.Skipped,
    );
  }

  private userDefinedItem({ ID, display, category }: UserDefinedCard): ChecklistItem {
    return new ChecklistItem(
      { id: ID, display, details: null },
      this,
      category,
      this.__defaultDistribution.get(category) ?? new Set(),
      this.__defaultApplicability.get(category) ?? always,
      true,
    );
  }
}

function keysOf(distribution: Distribution): ReadonlySet<DistributionKey> {
  return new Set(Object.keys(distribution) as DistributionKey[]);
}

/** The wanted one, with a number behind it when it is taken. */
function freeID(wanted: string, taken: readonly string[]): string {
  let ID = wanted;
  for (let number = 2; taken.includes(ID); number++) ID = `${wanted} (${number})`;
  return ID;
}

/** Earlier versions gave items of the same name one ID, and one state with it. */
function withIDsOfTheirOwn(cards: readonly UserDefinedCard[], states: Map<string, ChecklistItemState>) {
  const taken = cards.map(({ ID }) => ID);
  return cards.map((card, place) => {
    if (taken.indexOf(card.ID) === place) return card;
    const ID = freeID(card.ID, taken);
    taken[place] = ID;
    states.set(ID, states.get(card.ID) ?? ChecklistItemState.Incomplete);
    return { ...card, ID };
  });
}
