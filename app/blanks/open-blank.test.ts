import { expect, it } from 'vitest';
import { openBlank, readFoot } from './open-blank';
import { smallBlank } from './testing/small-blank';

it.each([
  ['Form I-130 Edition 04/01/24        Page 1 of 12', { form: 'I-130', edition: '04/01/24' }],
  ['Form I-130A   Edition 04/01/24\n   Page 1 of 6', { form: 'I-130A', edition: '04/01/24' }],
  ['Form G-1145 09/26/14 Y        Page 1 of 1', { form: 'G-1145', edition: '09/26/14' }],
  ['Instructions for Form I-130, Page 1 of 12', undefined],
])('an official blank is known by its foot: %s', (text, expected) => {
  expect(readFoot(text)).toEqual(expected);
});

const file = smallBlank([['Part 1. Information About You', ['1.', 'Are you well?', 'yes/no'], ['2.', 'Name', 'text']]]);

it('an official blank tells its fields and draws its pages', async () => {
  const blank = (await openBlank(file))!;
  expect(blank).toMatchObject({ form: 'G-1145', edition: '09/26/14' });
  expect(blank.pages[0]!.fields).toEqual([
    { name: 'Page1Line1=Y', type: 'check', label: 'Are you well? Yes', left: 2075, top: 394, right: 2117, bottom: 436 },
    { name: 'Page1Line1=N', type: 'check', label: 'Are you well? No', left: 2250, top: 394, right: 2292, bottom: 436 },
    { name: 'Page1Line2', type: 'text', label: 'Name', left: 250, top: 592, right: 1225, bottom: 667 },
  ]);
  expect(await blank.draw(1)).toMatch(/^<\?xml.*<use .*<\/svg>\s*$/s);
  await blank.close();
});

it('a damaged file is refused, and another one is no blank', async () => {
  const damaged = Buffer.from(file);
  const content = damaged.indexOf('FlateDecode');
  damaged.fill('x', content + 80, content + 110);
  await expect(openBlank(damaged)).rejects.toThrow('damaged');
  await expect(openBlank(file.subarray(0, -6))).rejects.toThrow('cut off');
  expect(await openBlank(Buffer.from('<html>Welcome to our hotel</html>'))).toBeUndefined();
});
