import { startApplication } from '../../test/support/application';
import { savedRun } from '../../test/support/saved-run';
import { median } from '../median';

export async function rows() {
  const run = savedRun();
  run.lastIndex = 0;
  const app = await startApplication({ data: run.stuffToSave() });
  await app.page.getByRole('textbox').first().waitFor();
  const times = await app.page
    .getByRole('textbox')
    .first()
    .evaluate(async (field: HTMLInputElement) => {
      const measured: number[] = [];
      for (let press = 0; press < 60; press++) {
        field.value += 'a';
        const begin = performance.now();
        field.dispatchEvent(new Event('input', { bubbles: true }));
        measured.push(performance.now() - begin);
        await new Promise((resolve) => setTimeout(resolve, 30));
      }
      return measured;
    });
  await app.close();
  const what = 'one key press in a card until the store holds it';
  return [{ what, measured: `${median(times).toFixed(1)} ms`, target: '8 ms' }];
}
