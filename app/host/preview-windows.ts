import { join } from 'node:path';
import previewWindowScript from '../bridge/preview-window-script?script';
import type { CoverLetterRequest, PrintPreviewRequest } from '../common/print-messages';
import { openExternal } from '../desktop/open-external';
import { FileScheme } from '../desktop/scheme';
import type { DesktopWindow } from '../desktop/window';
import { allowsDeveloperTools, developerHotkeys } from './developer-tools';
import { type Host, hostFolder } from './host';
import { log, logError } from './log';
import { staysInside } from './navigation-guard';
import { pageFile } from './page-files';
import { saveToPDF } from './save-to-pdf';

const pageBase = 'ppr://mvp1';

export type Delivery = 'print-preview' | 'cover-letter';

let schemeRegistered = false;

/** Opens a preview window for one request, which the window's page gets once it says that it is ready. */
export async function openPreviewWindow(
  host: Host,
  delivery: Delivery,
  payload: PrintPreviewRequest | CoverLetterRequest,
): Promise<DesktopWindow> {
  let pending: typeof payload | undefined = payload;
  const window: DesktopWindow = await host.desktop.openWindow({
    pageBase,
    width: 1200,
    height: 900,
    developerTools: allowsDeveloperTools(host.options),
    bridgeScript: previewWindowScript,
    hotkeys: developerHotkeys(host.options),
    mayFollow: (target, current) => staysInside(target, current, [pageBase]) || (openExternal(target), false),
    messages: {
      'print-preview-ready': () => {
        log('print-preview-ready');
        if (!pending) return;
        void window.send(delivery, pending);
        pending = undefined;
      },
      saveToPDF: (formName: string) => saveToPDF(host, window, formName),
    },
  });
  window.on('closed', () => {
    log('preview window closed');
    pending = undefined;
  });
  registerPreviewScheme(host);
  await window.load(`${pageBase}/index.html`);
  return window;
}

function registerPreviewScheme({ desktop }: Host): void {
  if (schemeRegistered) return;
  schemeRegistered = true;
  const folder = join(hostFolder, 'print-preview');
  try {
    desktop.registerScheme(new FileScheme(pageBase, (address) => pageFile(folder, pageBase, address)));
  } catch (error) {
    logError('Failed to register protocol ppr', error);
  }
}
