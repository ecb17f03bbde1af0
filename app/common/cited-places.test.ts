import { expect, it } from 'vitest';
import { fillPlaces, later, placesOf, type CitedPlace } from './cited-places';
import ours from './forms/cited-places.json';
import { FormSources } from './forms/form-sources';
import type { OfficialForm } from './official-forms';

const isAsked = (answer: unknown, landmark: string) => JSON.stringify(answer).includes(`"${landmark}"`);

/** Where our pages have what texts cite. */
function find(name: string): string {
  const [, form, what = ''] = /^(\S+) (.+)$/.exec(name)!;
  const { pages } = FormSources.find(({ pretty }) => pretty === form)!;
  const questions = pages.flatMap(({ fields }, index) =>
    fields.map(([part, item, caption, , type, answer]) => ({ page: index + 1, part, item, caption, type, answer })),
  );
  const headings = pages.flatMap(({ texts }, index) =>
    texts.flatMap(([, , , text]) => {
      const [, part, title] = /^\W*Part (\d+)\. (.*)/.exec(text) ?? [];
      return part && title ? [{ page: index + 1, part, item: '', title }] : [];
    }),
  );
  const found = () => {
    if (what === 'Signatures') {
      const officers = questions.find(({ caption }) => caption.startsWith('USCIS Officer'))?.part;
      const signed = questions.filter(({ part, caption }) => caption.includes('Signature') && part !== officers);
      const isFirst = ({ part }: { part: string }) => part === signed[0]!.part;
      const [heading, question] = [headings.find(isFirst)!, questions.find(isFirst)!];
      return [heading.page < question.page ? heading : question, signed.at(-1)!];
    }
    if (what === 'Question lists') {
      const eligibility = headings.find(({ title }) => title.startsWith('General Eligibility'))!.part;
      return questions.filter(
        ({ part, type, answer }) =>
          part === eligibility &&
          type === 'YesNoEntry' &&
          (JSON.stringify(answer).includes('afterNo') || answer === 'alien_ever_in_immigration_proceedings'),
      );
    }
    const place =
      headings.find(({ title }) => title === what) ??
      headings.find(({ title }) => title.startsWith(what)) ??
      questions.find(({ caption, answer }) => isAsked(answer, what) || caption.startsWith(what));
    if (!place) throw new Error(`No form has anything at ${name}`);
    return [place];
  };
  return found()
    .map(({ page, part, item }) => `${page} ${part}.${item}`)
    .join(', ');
}

it('what texts cite stands there on our pages', async () => {
  const places = Object.fromEntries(Object.keys(ours).map((name) => [name, find(name)]));
  await expect(JSON.stringify(places, null, 2) + '\n').toMatchFileSnapshot('forms/cited-places.json');
});

it('puts the numbers of the moment into texts', () => {
  const text = `Part ${later('parts', 'I-485 Additional Information')}, Item ${later('item', 'I-130 alien_physical_address_1')}`;
  expect(fillPlaces(text)).toBe('Part 14, Item 11');
  expect(fillPlaces(later('pages', 'I-130 alien_embassy', 'I-130 sponsor_class_of_admission'))).toBe('Pages 8 & 4');
});

it('cites what the paper in hand says', () => {
  const renumbered: OfficialForm = {
    folder: 'i-485',
    edition: '01/01/27',
    forThePen: [],
    toCopy: [],
    moved: { '4 1.19': '5 2.21', '1 1.3': null },
    parts: { '14': '15' },
  };
  const place = (name: CitedPlace) => placesOf(name, { 'I-485': renumbered });
  expect(place('I-485 alien_socsec_number')).toEqual([{ page: 5, part: '2', item: '21' }]);
  expect(place('I-485 Additional Information')).toEqual([{ page: 24, part: '15', item: '' }]);
  expect(place('I-485 alien_has_used_other_date_of_birth')).toEqual([null]);
});
