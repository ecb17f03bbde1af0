import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { officialForms } from './official-forms';

it('takes the newest edition of each form, and none that is older than the one to file', () => {
  const home = mkdtempSync(join(tmpdir(), 'pwk-pages-'));
  const put = (place: string, form: string, edition: string) => {
    mkdirSync(join(home, place), { recursive: true });
    writeFileSync(join(home, place, 'form.json'), JSON.stringify({ form, edition }));
  };
  put('packed/i-130-a', 'I-130', '01/15/30');
  put('packed/i-765-a', 'I-765', '01/01/01');
  put('packed/i-864-a', 'I-864', '12/31/29');
  put('fetched/i-130-b', 'I-130', '12/31/29');
  put('fetched/i-864-b', 'I-864', '01/15/30');
  put('fetched/n-400-b', 'N-400', '01/15/30');
  put('fetched/i-130-c.newAbCdEf', 'I-130', '01/31/30');
  writeFileSync(join(home, 'fetched/half-a-file'), '');
  expect(officialForms(join(home, 'packed'), join(home, 'fetched'), join(home, 'nothing'))).toEqual({
    'I-130': { edition: '01/15/30', folder: 'i-130-a' },
    'I-864': { edition: '01/15/30', folder: 'i-864-b' },
  });
  rmSync(home, { recursive: true });
});
