import { startApplication } from '../../test/support/application';
import { savedRun } from '../../test/support/saved-run';
import { median } from '../median';

/** The same answers with five times the entries in each list and four times the text in each field. */
function many<Answers>(answers: Answers): Answers;
function many(answers: unknown): unknown {
  if (Array.isArray(answers)) return Array(5).fill(answers.map(many)).flat();
  if (typeof answers === 'string') return answers.includes(' ') ? Array(4).fill(answers).join(' ') : answers;
  if (typeof answers !== 'object' || !answers) return answers;
  return Object.fromEntries(Object.entries(answers).map(([key, value]) => [key, many(value)]));
}

export async function rows() {
  const run = savedRun();
  Object.assign(run.cardStash, many(run.cardStash));
  const app = await startApplication({ data: run.stuffToSave() });
  await app.visit('/step/1/part/1/card/1?fromSummary=true&anchorId=family');
  const clicks: number[] = [];
  for (let round = 0; round < 9; round++) {
    const back = app.page.getByRole('link', { name: 'Back To Summary' });
    await back.waitFor();
    await app.page.waitForTimeout(1000);
    clicks.push(
      await back.evaluate(async (link: HTMLElement) => {
        const click = performance.now();
        link.click();
        do await new Promise(requestAnimationFrame);
        while (!document.querySelector('summary-card'));
        // That frame is drawn by then.
        await new Promise((resolve) => setTimeout(resolve));
        return performance.now() - click;
      }),
    );
    await app.page.getByRole('link', { name: 'Edit Full Legal Name' }).click();
  }
  await app.visit('/step/1/summary');
  await app.page.locator('summary-card').last().waitFor();
  const frames = await app.page.evaluate(async () => {
    const times: number[] = [];
    for (let y = 0; y < document.body.scrollHeight; y += 200) {
      window.scrollTo(0, y);
      times.push(await new Promise(requestAnimationFrame));
    }
    return times.slice(1).map((time, index) => time - times[index]!);
  });
  frames.sort((a, b) => a - b);
  const slowOne = frames[Math.floor(frames.length * 0.95)]!;
  await app.close();
  return [
    { what: 'click until the longest summary shows', measured: `${median(clicks).toFixed(0)} ms`, target: '100 ms' },
    { what: 'its slower frames while it scrolls', measured: `${slowOne.toFixed(0)} ms`, target: '17 ms' },
  ];
}
