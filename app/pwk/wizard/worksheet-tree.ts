export interface WorksheetAddress {
  readonly stepId: string;
  readonly partId?: string;
  readonly cardId?: string;
  readonly url: string;
}

const wizardUrl = /^\/(?:[A-Za-z]{1,30}-)?step\/(\d+)(?:\/part\/(\d+)(?:\/card\/(\d+|intro))?)?/;

/** The category before the step, a query and anything else behind the card are not kept. */
export function _parse_url(url: string): WorksheetAddress {
  const [, stepId, partId, cardId] = wizardUrl.exec(url) ?? [];
  if (stepId === undefined) throw new Error(`_parse_url couldn't parse '${url}'`);
  return { stepId, ...(partId && { partId }), ...(cardId && { cardId }), url };
}

export function parsePartOrCardId(path: string): string {
  const id = /^(?:part|card)\/(.*)$/.exec(path)?.[1];
  if (id === undefined) throw new Error(`Error, invalid part/card: ${path}`);
  return id;
}

function only<T>(items: readonly T[], matches: (item: T) => boolean): T | undefined {
  const found = items.filter(matches);
  return found.length === 1 ? found[0] : undefined;
}

function neighbour<T>(items: readonly T[], matches: (item: T) => boolean, distance: 1 | -1): T | undefined {
  const at = items.findIndex(matches);
  return at < 0 ? undefined : items[at + distance];
}

export interface WorksheetCard {
  readonly url: string;
  readonly stepId: string;
  readonly partId: string;
  readonly cardId: string;
  /** Counted over the cards of all categories. */
  readonly index: number;
  readonly componentName: string | undefined;
}

export interface WorksheetStepIntro {
  readonly url: string;
  readonly stepId: string;
}

export class WorksheetPart {
  readonly cards: WorksheetCard[] = [];

  constructor(
    readonly url: string,
    readonly stepId: string,
    readonly partId: string,
    readonly name: string,
  ) {}

  get firstCard() {
    return this.cards[0];
  }
  get firstCardId() {
    return this.firstCard?.cardId;
  }
  get lastCard() {
    return this.cards.at(-1);
  }
  get lastCardId() {
    return this.lastCard?.cardId;
  }

  addCard(card: WorksheetCard): void {
    this.cards.push(card);
  }
  lookupCard(cardId: string) {
    return only(this.cards, (card) => card.cardId === cardId);
  }
  nextCard(cardId: string | undefined) {
    return neighbour(this.cards, (card) => card.cardId === cardId, 1);
  }
  prevCard(cardId: string | undefined) {
    return neighbour(this.cards, (card) => card.cardId === cardId, -1);
  }
}

export class WorksheetStep {
  readonly parts: WorksheetPart[] = [];
  intro?: WorksheetStepIntro;

  constructor(
    readonly url: string,
    readonly stepId: string,
    readonly name: string,
    readonly isDocStep: boolean,
    readonly category: string,
  ) {}

  get firstPart() {
    return this.parts[0];
  }
  get firstPartId() {
    return this.firstPart?.partId;
  }
  get lastPart() {
    return this.parts.at(-1);
  }
  get lastPartId() {
    return this.lastPart?.partId;
  }

  addIntro(intro: WorksheetStepIntro): void {
    this.intro = intro;
  }
  addPart(part: WorksheetPart): void {
    this.parts.push(part);
  }
  lookupPart(partId: string) {
    return only(this.parts, (part) => part.partId === partId);
  }
  nextPart(partId: string) {
    return neighbour(this.parts, (part) => part.partId === partId, 1);
  }
  prevPart(partId: string) {
    return neighbour(this.parts, (part) => part.partId === partId, -1);
  }
}

/** The steps, parts and cards of the wizard as the current category sees them. */
export class WorksheetTree {
  /** Of every category. */
  private readonly allSteps: WorksheetStep[] = [];

  componentNamesToCard: Partial<Record<string, WorksheetCard>> = {};
  urlToCard: Partial<Record<string, WorksheetCard>> = {};
  cardNames: (string | undefined)[] = [];
  indexToUrl: Partial<Record<number, string>> = {};
  componentNameToIndex: Partial<Record<string, number>> = {};

  constructor(private category: string) {}

  get currentCategory(): string {
    return this.category;
  }
  set currentCategory(category: string) {
    this.category = category;
    this.reIndex();
  }

  get steps(): WorksheetStep[] {
    return this.allSteps.filter(({ category }) => category === 'all' || category === this.category);
  }
  get firstStepId() {
    return this.steps[0]?.stepId;
  }
  get lastStepId() {
    return this.steps.at(-1)?.stepId;
  }
  get numSteps() {
    return this.steps.length;
  }
  get stepNames() {
    return this.steps.map(({ url, stepId, name }) => ({ url, id: stepId, name }));
  }

  addStep(step: WorksheetStep): void {
    this.allSteps.push(step);
  }
  lookupStep(stepId: string) {
    return only(this.steps, (step) => step.stepId === stepId);
  }
  nextStep(stepId: string) {
    return neighbour(this.steps, (step) => step.stepId === stepId, 1);
  }
  prevStep(stepId: string) {
    return neighbour(this.steps, (step) => step.stepId === stepId, -1);
  }
  lookupStepIntro(stepId: string) {
    return this.lookupStep(stepId)?.intro;
  }
  lookupPart(stepId: string, partId: string) {
    return this.lookupStep(stepId)?.lookupPart(partId);
  }
  lookupCard(stepId: string, partId: string, cardId: string) {
    return this.lookupPart(stepId, partId)?.lookupCard(cardId);
  }
  lookupStepByCardName(name: string): string | undefined {
    return this.componentNamesToCard[name]?.stepId;
  }
  lookupUrlByCardName(name: string): string | undefined {
    return this.componentNamesToCard[name]?.url;
  }

  /** Of two cards with one name, the later one owns it. */
  reIndex(): void {
    this.componentNamesToCard = {};
    this.urlToCard = {};
    this.cardNames = [];
    this.indexToUrl = {};
    this.componentNameToIndex = {};
    for (const card of this.steps.flatMap(({ parts }) => parts).flatMap(({ cards }) => cards)) {
      this.urlToCard[card.url] = card;
      this.indexToUrl[card.index] = card.url;
      this.cardNames.push(card.componentName);
      if (card.componentName === undefined) continue;
      this.componentNamesToCard[card.componentName] = card;
      this.componentNameToIndex[card.componentName] = card.index;
    }
  }

  isFirstUrl(url: string): boolean {
    const { stepId, partId } = _parse_url(url);
    return stepId === this.firstStepId && partId === undefined;
  }

  isLastUrl(url: string): boolean {
    const { stepId, partId, cardId } = _parse_url(url);
    const step = this.steps.at(-1);
    return (
      cardId !== undefined &&
      stepId === step?.stepId &&
      partId === step.lastPartId &&
      cardId === step.lastPart?.lastCardId
    );
  }

  isDocStep(url: string): boolean {
    return this.lookupStep(_parse_url(url).stepId)?.isDocStep ?? false;
  }

  getNextURL(url: string): string | undefined {
    const { stepId, partId, cardId } = _parse_url(url);
    const step = this.lookupStep(stepId)!;
    if (partId === undefined) return step.firstPart?.firstCard?.url;
    const next = step.lookupPart(partId)!.nextCard(cardId) ?? step.nextPart(partId)?.firstCard;
    return next?.url ?? this.nextStep(stepId)?.intro?.url;
  }

  getPreviousURL(url: string): string | undefined {
    const { stepId, partId, cardId } = _parse_url(url);
    const step = this.lookupStep(stepId)!;
    if (partId === undefined) return this.prevStep(stepId)?.lastPart?.lastCard?.url;
    const part = step.lookupPart(partId)!;
    if (part === step.firstPart && cardId === part.firstCardId) return step.intro?.url;
    const previous = part.prevCard(cardId) ?? step.prevPart(partId)?.lastCard;
    if (previous) return previous.url;
    throw new Error(
      `should be unreachable - ${stepId} ${partId} ?== ${step.firstPartId}, ${cardId} ?== ${part.firstCardId}`,
    );
  }
}
