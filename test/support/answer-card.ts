import type { Locator, Page } from 'playwright-core';
import type { Answer } from './couple';
import { press, type Hand } from './hand';

/** Answers the questions of the open card one after the other. Returns what was typed. */
export async function answerCard(page: Page, answers: readonly Answer[], hand: Hand = 'keyboard'): Promise<string[]> {
  const card = page.getByRole('main');
  const typed: string[] = [];
  const choose = async (option: Locator) => {
    await press(option, 'Space', hand);
    if (!(await option.isChecked())) throw new Error(`the ${hand} does not choose ${String(option)}`);
  };
  for (const [question, answer] of answers) {
    if (/^\+|\+$/.test(question)) {
      await press(card.getByRole('button', { name: question }), 'Enter', hand);
      continue;
    }
    const fields = await labelled(card, question);
    const unanswered = await firstUnanswered(fields);
    const field = unanswered ?? fields.first();
    const kind = await field.evaluate((element) => element.role ?? (element as HTMLInputElement).type);
    if (answer === undefined) await choose(field);
    else if (kind === 'radiogroup') await choose((await labelled(field, answer)).first());
    else if (kind === 'select-one') await field.selectOption(answer);
    else {
      if (!unanswered) throw new Error(`none is empty: ${question}`);
      if (hand === 'mouse') await field.click();
      await field.pressSequentially(answer);
      typed.push(answer);
    }
  }
  return typed;
}

/** What each control of the open card holds. */
export const answersOn = (page: Page) =>
  page
    .locator('main :is(input, select, textarea)')
    .evaluateAll((fields) =>
      (fields as HTMLInputElement[]).map(({ type, checked, value }) => (/radio|box/.test(type) ? checked : value)),
    );

async function firstUnanswered(questions: Locator): Promise<Locator | undefined> {
  const position = await questions.evaluateAll((elements) =>
    (elements as HTMLInputElement[]).findIndex(({ role, type, checked, value }, index) =>
      role === 'radiogroup' ? !elements[index]!.querySelector(':checked') : !(/box/.test(type) ? checked : value),
    ),
  );
  return position < 0 ? undefined : questions.nth(position);
}

/** With exactly this label, or else with a longer one. */
async function labelled(within: Locator, label: string): Promise<Locator> {
  const questions = within.locator('input, select, textarea, [role="radiogroup"]');
  const all = questions.and(within.getByLabel(label));
  await all.first().waitFor();
  const exact = questions.and(within.getByLabel(label, { exact: true }));
  return (await exact.count()) ? exact : all;
}
