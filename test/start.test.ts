import { expect, it } from 'vitest';
import { startApplication } from './support/application';

it('opens its own pages without an error', async () => {
  const app = await startApplication();
  const errors: Error[] = [];
  app.context.on('weberror', (error) => errors.push(error.error()));
  await app.page.reload();
  await app.page.getByRole('heading').first().waitFor();
  const request = {
    formName: 'i-130-2024-b',
    debugMode: false,
    mapping: { boxValues: [], overflowAdditionalInfos: [] },
  };
  const preview = await app.preview(() =>
    app.page.evaluate((payload) => {
      window.desktopBridge.sendMessageToMain('print-preview-request', payload as never);
    }, request),
  );
  await preview.waitForLoadState();
  expect(await preview.title()).toBe('PetitionWorks PDF Viewer');
  expect(errors).toEqual([]);
  await app.close();
});
