import previewWindowScript from '../bridge/preview-window-script?script';
import type { CoverLetterRequest, PrintPreviewRequest } from '../common/print-messages';
import { openExternal } from '../desktop/system/open-external';
import type { DesktopWindow } from '../desktop/window';
import { allowsDeveloperTools, developerHotkeys } from './developer-tools';
import type { Host } from './host';
import { log } from './log';
import { staysInside } from './navigation-guard';
import { officialForms } from './official-forms';
import { formPages, registerPageScheme } from './page-files';
import { saveToPDF } from './save-to-pdf';

const pageBase = 'ppr://mvp1';

export type Delivery = 'print-preview' | 'cover-letter';

let schemeRegistered = false;
const openWindows = new Set<DesktopWindow>();

export function tellPreviewWindows(type: string, payload: unknown): void {
  for (const window of openWindows) void window.send(type, payload);
}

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
    bridgeFacts: () => ({ officialForms: officialForms(formPages) }),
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
  openWindows.add(window);
  window.on('died', () => {
    pending = payload;
  });
  window.on('closed', () => {
    openWindows.delete(window);
    log('preview window closed');
    pending = undefined;
  });
  if (!schemeRegistered) {
    schemeRegistered = true;
    registerPageScheme(host, pageBase, 'print-preview', 'Failed to register protocol ppr');
  }
  await window.load(`${pageBase}/index.html`);
  return window;
}
