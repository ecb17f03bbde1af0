/**
 * `npm run page -- i-485 5` makes a picture of a form page with the number of each box and its answer: over the official
 * blank where `npm run forms` has taken it, else over our drawing. Without a page it names them.
 */
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { end } from './end.mjs';
import { installPackages, provideBrowser } from './prepare.mjs';

installPackages();
const { blanksFolder } = await import('./build.mjs');
const { chromium } = await import('playwright-core');
const { importTypeScript } = await import('./import-typescript.mjs');
const { openBlank } = await importTypeScript('app/blanks/open-blank.ts');

const [name, number] = process.argv.slice(2);
const { FormSources } = await importTypeScript('app/common/forms/form-sources.ts');
const { boxIds, rectsOf } = await importTypeScript('app/common/forms/page-source.ts');
const { drawPage } = await importTypeScript('app/common/forms/draw-page.ts');

const form = FormSources.find(({ pretty }) => pretty === name?.toUpperCase());
if (!form?.pages[number - 1]) {
  const pages = FormSources.map(({ pretty, pages }) => `${pretty.toLowerCase()} 1 to ${pages.length}`);
  end(`Name a form and one of its pages: npm run page -- i-485 5\n${pages.join('\n')}`);
}
await showPage(form, Number(number));

async function showPage(form, pageNum) {
  const page = form.pages[pageNum - 1];
  const pdf = join(blanksFolder, `${name.toLowerCase()}.pdf`);
  const blank = existsSync(pdf) && (await openBlank(readFileSync(pdf)));
  const drawing = blank ? await blank.draw(pageNum) : drawPage(form, pageNum);
  const background = `data:image/svg+xml;base64,${Buffer.from(drawing).toString('base64')}`;
  const rects = rectsOf(page);
  const marks = page.fields.flatMap(([, , , boxes, entryType, answer]) =>
    boxIds(boxes).map((id, place) => {
      const { left, top, right, bottom, type } = rects[id];
      const label = place
        ? ''
        : `<span>${answer.text ?? answer.landmark ?? answer.afterNo ?? answer} <i>${entryType}</i></span>`;
      const colour = answer.afterNo || (/^[a-z]/.test(answer) && answer !== 'empty') ? 'landmark' : 'fixed';
      const size = `left:${left}px;top:${top}px;width:${right - left}px;height:${bottom - top}px`;
      return `<div class="${type} ${colour}" style="${size}"><b>${id}</b>${label}</div>`;
    }),
  );
  const style = `
    body { margin: 0; width: 2550px; height: 3300px; background: url(${background}) 0 0 / 100% 100%; font: 25px sans-serif }
    div { position: absolute; white-space: nowrap; line-height: 1; color: #024 }
    b { position: absolute; top: -16px; left: 0; font-size: 27px; color: #c00; background: #fffb }
    span { position: absolute; top: 42px; left: 0; background: #fffa }
    .landmark { background: #0a02 } .fixed { background: #05f2 }
    i { color: #777 }`;
  const browser = await chromium.launch({ executablePath: await provideBrowser() });
  const tab = await browser.newPage({ viewport: { width: 2550, height: 3300 }, deviceScaleFactor: 0.6 });
  await tab.setContent(`<style>${style}</style>${marks.join('')}`);
  mkdirSync('.cache', { recursive: true });
  const picture = resolve('.cache', `${name}-${pageNum}.png`);
  await tab.screenshot({ path: picture });
  await browser.close();
  console.log(picture);
}
