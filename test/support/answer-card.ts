import type { Page } from 'playwright-core';
import { until } from './application';
import type { Answer } from './couple';
import { press, type Hand } from './hand';

/** All that a card asks with. */
const controls = 'main :is(input, select, textarea, [role="radiogroup"])';

/** Answers the questions of the open card one after the other. Returns what was typed or pasted. */
export async function answerCard(
  page: Page,
  answers: readonly Answer[],
  hand: Hand = 'keyboard',
  pastes = hand === 'mouse',
): Promise<string[]> {
  const typed: string[] = [];
  for (const [question, answer] of answers) {
    if (/^\+|\+$/.test(question)) {
      await press(page.getByRole('main').getByRole('button', { name: question }), 'Enter', hand);
      continue;
    }
    const { place, type, isAnswered } = await findControl(page, question, answer);
    const control = page.locator(controls).nth(place);
    if (/radio|box/.test(type)) {
      await press(control, 'Space', hand);
      if (!(await control.isChecked())) throw new Error(`the ${hand} does not choose ${answer ?? question}`);
    } else if (type === 'select-one') await control.selectOption(answer!);
    else {
      if (isAnswered) throw new Error(`none is empty: ${question}`);
      await (hand === 'mouse' ? control.click() : control.focus());
      await (pastes ? page.keyboard.insertText(answer!) : typeQuickly(page, answer!));
      typed.push(answer!);
    }
  }
  return typed;
}

/** Presses a key before the last one is back, as fast typists do. */
async function typeQuickly(page: Page, text: string): Promise<void> {
  // A letter that has no key could overtake those before it.
  if (/[^ -~]/.test(text)) await page.keyboard.type(text);
  else await Promise.all([...text].map((character) => page.keyboard.type(character)));
}

/** What each control of the open card holds. */
export const answersOn = (page: Page) =>
  page
    .locator('main :is(input, select, textarea)')
    .evaluateAll((fields) =>
      (fields as HTMLInputElement[]).map(({ type, checked, value }) => (/radio|box/.test(type) ? checked : value)),
    );

interface FoundControl {
  /** Among all controls of the card. */
  readonly place: number;
  readonly type: string;
  readonly isAnswered: boolean;
}

async function findControl(page: Page, question: string, answer?: string): Promise<FoundControl> {
  let found: FoundControl | undefined;
  const look = async () => (found = await page.evaluate(findOnPage, { controls, question, answer }));
  await until(async () => (await look()) !== undefined, `the question "${question}"`);
  return found!;
}

/** The first unanswered question with this label; an option where the question offers some. */
function findOnPage(sought: { controls: string; question: string; answer?: string }): FoundControl | undefined {
  const all = [...document.querySelectorAll<HTMLInputElement>(sought.controls)];
  const labelOf = (control: HTMLInputElement) => {
    const ids = control.getAttribute('aria-labelledby')?.split(' ') ?? [];
    const labels = ids.length ? ids.map((id) => document.getElementById(id)) : [...(control.labels ?? [])];
    const label = control.ariaLabel ?? labels.map((part) => part?.textContent).join(' ');
    return label.replace(/\s+/g, ' ').trim();
  };
  /** With exactly this label, or else with a longer one. */
  const labelled = (among: HTMLInputElement[], label: string) => {
    const exact = among.filter((control) => labelOf(control) === label);
    const holds = (control: HTMLInputElement) => labelOf(control).toLowerCase().includes(label.toLowerCase());
    return exact.length ? exact : among.filter(holds);
  };
  const isAnswered = (control: HTMLInputElement) => {
    if (control.role === 'radiogroup') return control.querySelector(':checked') !== null;
    return /box/.test(control.type) ? control.checked : control.value !== '';
  };
  const questions = labelled(all, sought.question);
  const question = questions.find((one) => !isAnswered(one)) ?? questions[0];
  const options = all.filter((control) => control !== question && question?.contains(control));
  const control = question?.role === 'radiogroup' ? labelled(options, sought.answer ?? '')[0] : question;
  return control && { place: all.indexOf(control), type: control.type, isAnswered: isAnswered(control) };
}
