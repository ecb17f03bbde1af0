import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { HelpTexts, lookupHelpText } from './help-texts';

const mainPage = new URL('../../', import.meta.url);
const topics = Object.entries(HelpTexts);

/** The tags left open or closed out of turn. */
function unbalancedTags(markup: string): string[] {
  const open: string[] = [];
  for (const [, closing, tag = '', end] of markup.matchAll(/<(\/?)([a-z]\w*)[^>]*?(\/?)>/g)) {
    if (end) continue;
    if (!closing) open.push(tag);
    else if (open.at(-1) === tag) open.pop();
    else return [...open, `/${tag}`];
  }
  return open;
}

describe('help topics', () => {
  afterEach(() => vi.useRealTimers());

  it('are all there, none hidden by another of the same key', () => {
    expect(topics).toHaveLength(102);
  });

  it.each(topics)('%s is sound markup that needs no filling and names pictures that exist', (_, { body }) => {
    expect(body.trim()).not.toBe('');
    expect(body).not.toMatch(/\{\{|undefined/);
    expect(unbalancedTags(body)).toEqual([]);
    const pictures = [...body.matchAll(/src="([^"]+)"/g)].map(([, file = '']) => file);
    expect(pictures.filter((file) => !existsSync(new URL(file, mainPage)))).toEqual([]);
  });

  it('include every topic that a screen names', () => {
    const screens = readdirSync(mainPage, { recursive: true, encoding: 'utf8' }).filter((file) =>
      /(?<!\.test)\.(html|ts)$/.test(file),
    );
    const named = screens.flatMap((file) => [
      ...readFileSync(new URL(file, mainPage), 'utf8').matchAll(/topicName="(\w+)/g),
    ]);
    expect(named.map(([, key = '']) => key).filter((key) => !lookupHelpText(key))).toEqual([]);
  });

  it.each(['', 'ZipLookUp', 'toString'])('leave %j without an answer', (key) => {
    expect(lookupHelpText(key)).toBeNull();
  });

  it('name the last completed tax year as of the start of the page', async () => {
    vi.useFakeTimers({ now: new Date(2026, 0, 5) });
    vi.resetModules();
    const { lookupHelpText } = await import('./help-texts');
    vi.setSystemTime(new Date(2027, 0, 5));
    expect(lookupHelpText('mostRecentTaxReturn')?.body).toContain('which is 2025.');
    expect(lookupHelpText('nonTaxableIncome')?.body).toContain('which is 2025.');
  });
});
