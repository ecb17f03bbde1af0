import { Categories } from './route-table';
import type { RouteData } from './route-table';
import { _parse_url, parsePartOrCardId, WorksheetPart, WorksheetStep, WorksheetTree } from './worksheet-tree';
import type { WorksheetAddress } from './worksheet-tree';

/** What the wizard reads of a route record; the page's router and the bare route table both hold them. */
export interface WizardRoute {
  readonly path?: string;
  readonly redirectTo?: unknown;
  readonly data?: RouteData;
  readonly children?: readonly WizardRoute[];
}

const categories = new Set<string>(['all', ...Categories]);
const hasView = (route: WizardRoute) => route.redirectTo === undefined;

function buildTree(routes: readonly WizardRoute[]): WorksheetTree {
  const tree = new WorksheetTree('citizenInUS');
  let index = 0;
  for (const { path, data, children = [] } of routes) {
    if (!data?.isStepComponent) continue;
    const category = data.category ?? 'all';
    const stepId = data.id;
    if (!categories.has(category)) throw new Error(`${category} not acceptabled`);
    if (!stepId) throw new Error("routing table error: data for step should have an 'id'");
    const stepUrl = `/${path}`;
    const step = new WorksheetStep(stepUrl, stepId, data.title ?? '', data.isDocStep === true, category);
    tree.addStep(step);

    for (const partRoute of children.filter(hasView)) {
      if (partRoute.data?.stepIntro) {
        step.addIntro({ url: stepUrl, stepId });
        continue;
      }
      const partUrl = `${stepUrl}/${partRoute.path}`;
      const partId = parsePartOrCardId(partRoute.path ?? '');
      const part = new WorksheetPart(partUrl, stepId, partId, partRoute.data?.title ?? '');
      step.addPart(part);
      for (const card of partRoute.children?.filter((route) => hasView(route) && route.path) ?? []) {
        part.addCard({
          url: `${partUrl}/${card.path}`,
          stepId,
          partId,
          cardId: parsePartOrCardId(card.path ?? ''),
          index: index++,
          componentName: card.data?.name,
        });
      }
    }
  }
  tree.reIndex();
  return tree;
}

/**
 * The way through the wizard: the tree of its cards, without those that answers switched off or that do not apply to
 * the category. A card is named by its address or by its `componentName`.
 */
export class WorksheetService {
  readonly topLevel: WorksheetTree;
  /** A name without a card in the current category is kept as null, which is no card's address. */
  private disabled = new Set<string | null>();
  private readonly inapplicable = new Set<string | null>();

  constructor(router: { readonly config: readonly WizardRoute[] }) {
    this.topLevel = buildTree(router.config);
  }

  get disabledURLs(): (string | null)[] {
    return [...this.disabled];
  }
  set disabledURLs(urls: readonly (string | null)[]) {
    this.disabled = new Set(urls);
  }

  set currentCategory(category: string) {
    this.topLevel.currentCategory = category;
  }

  getNextUrl(url: string): string {
    if (this.isOfOtherCategory(url)) return this.introOf(url);
    let candidate = url;
    while (!this.topLevel.isLastUrl(candidate)) {
      const next = this.topLevel.getNextURL(candidate);
      if (next === undefined) break;
      candidate = next;
      if (this.isShown(candidate)) break;
    }
    return candidate;
  }

  getPreviousURL(url: string): string {
    if (this.isOfOtherCategory(url)) return this.introOf(url);
    let candidate = url;
    while (!this.topLevel.isFirstUrl(candidate)) {
      const previous = this.topLevel.getPreviousURL(candidate);
      if (previous === undefined) break;
      candidate = previous;
      if (this.isShown(candidate)) break;
    }
    return candidate;
  }

  getNextCard(url: string): WorksheetAddress {
    return _parse_url(this.getNextUrl(url));
  }

  isLastStepByID(id: string | number): boolean {
    return (typeof id === 'number' ? id : parseInt(id, 10)) === this.topLevel.numSteps;
  }
  isDocStep(url: string): boolean {
    return this.topLevel.isDocStep(url);
  }
  isFirstCard(url: string): boolean {
    return this.topLevel.isFirstUrl(url);
  }
  isLastCard(url: string): boolean {
    return this.topLevel.isLastUrl(url);
  }
  lookupStepByCardName(name: string): string | undefined {
    return this.topLevel.lookupStepByCardName(name);
  }

  getParts(stepId: string): { id: string; name: string }[] {
    return this.topLevel
      .lookupStep(stepId)!
      .parts.filter((part) => this._partHasApplicableAndEnabledCards(part))
      .map(({ partId, name }) => ({ id: partId, name }));
  }
  _partHasApplicableAndEnabledCards(part: WorksheetPart): boolean {
    return part.cards.some(({ url }) => this.isShown(url));
  }
  getSteps(): { url: string; id: string; name: string }[] {
    return this.topLevel.stepNames;
  }
  getStepCount(): number {
    return this.topLevel.numSteps;
  }

  _urlOrCardName_to_url(value: string): string | null {
    return value.startsWith('/') ? value : (this.topLevel.lookupUrlByCardName(value) ?? null);
  }

  notApplicable(value: string): void {
    this.inapplicable.add(this._urlOrCardName_to_url(value));
  }
  resetNotApplicable(): void {
    this.inapplicable.clear();
  }
  isApplicable(value: string): boolean {
    return !this.inapplicable.has(this._urlOrCardName_to_url(value));
  }

  enable(value: string): void {
    this.disabled.delete(this._urlOrCardName_to_url(value));
  }
  disable(value: string): void {
    this.disabled.add(this._urlOrCardName_to_url(value));
  }
  setEnabled(value: string, isEnabled: boolean): void {
    if (isEnabled) this.enable(value);
    else this.disable(value);
  }
  isEnabled(value: string): boolean {
    return !this.isDisabled(value);
  }
  isDisabled(value: string): boolean {
    return this.disabled.has(this._urlOrCardName_to_url(value));
  }
  // As in `store/fixed-names`, nothing here calls these two.
  get allDisabledCards(): string[] {
    return this.topLevel.cardNames.filter((name): name is string => name !== undefined && this.isDisabled(name));
  }
  getPreviousCard(url: string): WorksheetAddress {
    return _parse_url(this.getPreviousURL(url));
  }

  getIndexByComponentName(name = ''): number | undefined {
    return this.topLevel.componentNameToIndex[name];
  }
  getNameByIndex(index = -1): string | undefined {
    return this.topLevel.urlToCard[this.getUrlByIndex(index) ?? '']?.componentName;
  }
  getUrlByIndex(index: number): string | undefined {
    return this.topLevel.indexToUrl[index];
  }

  /** The page's history may lead back to a card that the case, having changed its category, no longer has. */
  private isOfOtherCategory(url: string): boolean {
    const { stepId, partId, cardId } = _parse_url(url);
    return partId !== undefined && cardId !== undefined && !this.topLevel.lookupCard(stepId, partId, cardId);
  }
  private introOf(url: string): string {
    return this.topLevel.lookupStepIntro(_parse_url(url).stepId)?.url ?? url;
  }

  /** Whether Back and Continue lead to the card. */
  isShown(value: string): boolean {
    return this.isApplicable(value) && this.isEnabled(value);
  }
}
