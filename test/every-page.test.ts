import { it } from 'vitest';
import { Categories, type Category } from '../app/pwk/wizard/route-table';
import { startApplication } from './support/application';
import { begunRun, savedRun } from './support/saved-run';

const pagesOf = (category: Category, run = savedRun) => {
  const store = run();
  store.sponsorIsCitizen = category.startsWith('citizen');
  store.alienIsInUs = category.endsWith('InUS');
  const { steps, urlToCard } = store.ws.topLevel;
  const cards = Object.values(urlToCard).filter((card) => store.ws.isApplicable(card!.url));
  const pages = [...steps.map(({ url }) => ({ url, componentName: undefined })), ...cards.map((card) => card!)];
  return {
    store,
    pages: pages.map(({ url, componentName }) => ({ url, kind: componentName ?? url.replace(`/${category}-`, '/') })),
  };
};

/** Some faults show on the first page of a start only. That takes long, so the categories take turns: each card once. */
const firstOfStart = new Map<string, string>();
const left = Categories.map((category) => ({ category, pages: pagesOf(category).pages }));
while (left.some(({ pages }) => pages.length > 0)) {
  for (const { category, pages } of left) {
    const next = pages.findIndex(({ kind }) => !firstOfStart.has(kind));
    if (next >= 0) firstOfStart.set(pages[next]!.kind, category + pages[next]!.url);
    pages.splice(0, next < 0 ? pages.length : next + 1);
  }
}

const cases = Categories.flatMap((category) => [
  { category, answers: 'no answers', run: begunRun },
  { category, answers: 'all answers', run: savedRun },
]);

it.concurrent.for(cases)(
  'shows every page of $category with $answers',
  { timeout: 1_800_000 },
  async ({ category, run }, { expect, onTestFinished }) => {
    const { store, pages } = pagesOf(category, run);
    // The history may lead back to them after the case has changed.
    const formerPages = run === begunRun ? pagesBefore(category) : [];
    const app = await startApplication({ data: store.stuffToSave() });
    onTestFinished(() => app.close());
    // Where there is little room, it shows what needs too much.
    await app.page.setViewportSize({ width: 700, height: 900 });

    const flaws: string[] = [];
    app.page.on('pageerror', ({ message }) => flaws.push(`${app.path}: ${message}`));
    app.page.on('console', (message) => message.type() === 'error' && flaws.push(`${app.path}: ${message.text()}`));
    for (const { url, kind } of [...pages, ...formerPages]) {
      if (run === savedRun && firstOfStart.get(kind) === category + url) await app.visit(url);
      else await app.goOn(url);
      const found = await app.page.evaluate<string[]>(findAll);
      flaws.push(...found.map((flaw) => `${url}: ${flaw}`));
    }
    expect(flaws).toEqual([]);
  },
);

/** Those that only another category has. */
function pagesBefore(category: Category) {
  const former = Categories.at(Categories.indexOf(category) - 1)!;
  return pagesOf(former, begunRun).pages.filter(({ url }) => url.startsWith(`/${former}-`));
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
