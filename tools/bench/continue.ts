import { startApplication } from '../../test/support/application';
import { savedRun } from '../../test/support/saved-run';
import { median } from '../median';

/** Through steps 1 and 2, where each card opens for the first time. Pages without a question do not count. */
export async function rows() {
  const app = await startApplication({ data: savedRun().stuffToSave() });
  await app.visit('/step/1/part/1/card/1');
  const times: number[] = [];
  while (app.path.startsWith('/step/')) {
    await app.page.waitForTimeout(400);
    const time = await app.page.evaluate(async () => {
      const { pathname } = location;
      const nextFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      const click = performance.now();
      document.querySelector<HTMLElement>('navigation-buttons .btn-primary')!.click();
      while (location.pathname === pathname || !document.querySelector('navigation-buttons')) await nextFrame();
      await nextFrame();
      return document.querySelector('main :is(input, select, textarea):enabled') && performance.now() - click;
    });
    if (time !== null) times.push(time);
  }
  await app.close();
  const what = 'click on Continue until the next card can be typed into';
  return [{ what, measured: `${median(times).toFixed(0)} ms`, target: '100 ms' }];
}
