/**
 * Turns the drawings into the pictures of the main page's assets, larger than shown, for sharp screens.
 * `node tools/pictures/render.mjs "$(command -v chromium)" [part of a file name]`
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { filingGuides } from './filing-guides.mjs';
import { illustrations } from './illustrations.mjs';
import { sampleDocuments } from './sample-documents.mjs';

const assets = new URL('../../app/pwk/assets/', import.meta.url);
const font = readFileSync(
  new URL(import.meta.resolve('@fontsource-variable/public-sans/files/public-sans-latin-wght-normal.woff2')),
  'base64',
);
const style = `
  @font-face { font-family: 'Public Sans'; font-weight: 100 900; src: url(data:font/woff2;base64,${font}) }
  body { margin: 0 }
  svg { display: block; font-family: 'Public Sans' }`;

const [executablePath, wanted = ''] = process.argv.slice(2);
const browser = await chromium.launch({ executablePath });
const page = await browser.newPage({ deviceScaleFactor: 1.5, viewport: { width: 1600, height: 1200 } });
for (const [file, drawing] of Object.entries({ ...sampleDocuments, ...filingGuides, ...illustrations })) {
  if (!file.includes(wanted)) continue;
  await page.setContent(`<style>${style}</style>${drawing}`);
  await page.evaluate(() => document.fonts.ready);
  const type = file.endsWith('.png') ? { type: 'png', omitBackground: true } : { type: 'jpeg', quality: 80 };
  await page.locator('svg').screenshot({ path: fileURLToPath(new URL(file, assets)), ...type });
}
await browser.close();
