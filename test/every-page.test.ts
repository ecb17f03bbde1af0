import { it } from 'vitest';
import { Categories, type Category } from '../app/pwk/wizard/route-table';
import { startApplication } from './support/application';
import { begunRun, savedRun } from './support/saved-run';

const pagesOf = (category: Category, run = savedRun) => {
  const store = run();
  store.sponsorIsCitizen = category.startsWith('citizen');
  store.alienIsInUs = category.endsWith('InUS');
  const { steps, urlToCard } = store.ws.topLevel;
  const cards = Object.keys(urlToCard).filter((address) => store.ws.isApplicable(address));
  return { store, addresses: [...steps.map(({ url }) => url), ...cards] };
};

/** Some faults show on the first page of a start only. That takes long, so the categories take turns: each card once. */
const firstOfStart = new Map<string, string>();
const left = Categories.map((category) => {
  const { store, addresses } = pagesOf(category);
  const { urlToCard } = store.ws.topLevel;
  const cardAt = (address: string) => urlToCard[address]?.componentName ?? address.replace(`/${category}-`, '/');
  return { category, addresses, cardAt };
});
while (left.some(({ addresses }) => addresses.length > 0)) {
  for (const { category, addresses, cardAt } of left) {
    const next = addresses.findIndex((address) => !firstOfStart.has(cardAt(address)));
    if (next >= 0) firstOfStart.set(cardAt(addresses[next]!), category + addresses[next]!);
    addresses.splice(0, next < 0 ? addresses.length : next + 1);
  }
}
const firstPages = new Set(firstOfStart.values());

const cases = Categories.flatMap((category) => [
  { category, answers: 'no answers', run: begunRun },
  { category, answers: 'all answers', run: savedRun },
]);

it.concurrent.for(cases)(
  'shows every page of $category with $answers',
  { timeout: 1_800_000 },
  async ({ category, run }, { expect, onTestFinished }) => {
    const { store, addresses } = pagesOf(category, run);
    // The history may lead back to them after the case has changed.
    const formerPages = run === begunRun ? pagesBefore(category) : [];
    const app = await startApplication({ data: store.stuffToSave() });
    onTestFinished(() => app.close());
    // Where there is little room, it shows what needs too much.
    await app.page.setViewportSize({ width: 700, height: 900 });

    const flaws: string[] = [];
    app.page.on('pageerror', ({ message }) => flaws.push(`${app.path}: ${message}`));
    app.page.on('console', (message) => message.type() === 'error' && flaws.push(`${app.path}: ${message.text()}`));
    for (const address of [...addresses, ...formerPages]) {
      if (run === savedRun && firstPages.has(category + address)) await app.visit(address);
      else await app.goOn(address);
      const found = await app.page.evaluate<string[]>(findAll);
      flaws.push(...found.map((flaw) => `${address}: ${flaw}`));
    }
    expect(flaws).toEqual([]);
  },
);

/** All that only the category before this one has. */
function pagesBefore(category: Category): string[] {
  const former = Categories.at(Categories.indexOf(category) - 1)!;
  const { ws } = begunRun();
  ws.currentCategory = former;
  const pages = [...ws.getSteps().map(({ url }) => url), ...Object.keys(ws.topLevel.urlToCard)];
  return pages.filter((address) => address.startsWith(`/${former}-`));
}

/** In one go, as there are many pages. Some get a part of their text a little later. */
const findAll = `(async () => {
  const late = Date.now() + 60_000;
  const page = () => document.querySelector('main:has(h1)')?.textContent;
  for (let seen; !seen || seen !== page(); ) {
    if (Date.now() > late) return ['it does not come to rest'];
    seen = page();
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  return [${[findFlaws, findMisfits, findCovered].join()}].flatMap((find) => find());
})()`;

function findFlaws(): string[] {
  const ids = [...document.querySelectorAll('[id]')].map(({ id }) => id);
  const twice = ids.filter((id, index) => ids.indexOf(id) < index);
  const unfilled = document.body.innerHTML.match(/.{0,40}(\{\{|\[object|\b(undefined|NaN|null)\b).{0,40}/g);
  const ownPages = [...document.querySelectorAll('a')]
    .map(({ href }) => href)
    .filter((href) => href.startsWith(origin));
  const nowhere = ownPages.filter((href) => !/^\/((\w+-)?step\/\d|(screening)?$)/.test(new URL(href).pathname));
  const headings = [...document.querySelectorAll('main :is(h1, h2, h3, h4, h5, h6)')];
  const levels = headings.map(({ tagName }) => Number(tagName[1]));
  const leaps = headings.filter((_, index) => levels[index]! > (levels[index - 1] ?? 0) + 1);
  return [
    ...[...new Set(twice)].map((id) => `the id ${id} stands twice`),
    ...leaps.map(({ textContent }) => `the heading "${textContent}" leaves out a level`),
    ...nowhere.map((href) => `a link leads to no page: ${href}`),
    ...(unfilled ?? []),
  ];
}

function findMisfits(): string[] {
  const wide = [...document.querySelectorAll<HTMLElement>('main *')].filter(
    (element) =>
      element.clientWidth > 0 &&
      element.scrollWidth > element.clientWidth &&
      !element.closest('.visually-hidden, .labels-hidden .label'),
  );
  const fieldOf = (question: Element | null) => question?.querySelector('input, select');
  const areLevel = (...both: Element[]) => new Set(both.map((one) => one.getBoundingClientRect().top)).size === 1;
  const uneven = [...document.querySelectorAll('.fields > *')].filter((question) => {
    const next = question.nextElementSibling;
    const [field, nextField] = [fieldOf(question), fieldOf(next)];
    return next && field && nextField && areLevel(question, next) && !areLevel(field, nextField);
  });
  const strong = [...document.querySelectorAll('main .btn-primary')].map(({ textContent }) => textContent.trim());
  return [
    ...wide.map((element) => `wider than its place: ${element.innerText || (element as HTMLInputElement).value}`),
    ...uneven.map(({ textContent }) => `not level with the field beside it: ${textContent}`),
    ...(strong.length > 1 ? [`several strong buttons: ${strong.join()}`] : []),
  ];
}

/** What the mouse cannot press. */
function findCovered(): string[] {
  const withoutPageTurn = new CSSStyleSheet();
  withoutPageTurn.replaceSync(':root::after { display: none }');
  document.adoptedStyleSheets = [withoutPageTurn];
  const controls = document.querySelectorAll<HTMLInputElement>('main :is(a, button, input, select, textarea, summary)');
  const covered = [...controls].filter((control) => {
    if (control.disabled || !control.checkVisibility({ visibilityProperty: true })) return false;
    control.scrollIntoView({ block: 'center', behavior: 'instant' });
    const { x, y, width, height } = control.getClientRects()[0]!;
    const hit = document.elementFromPoint(x + width / 2, y + height / 2);
    return !control.contains(hit) && hit?.closest('label')?.control !== control;
  });
  return covered.map((control) => `something lies over it: ${control.outerHTML}`);
}
