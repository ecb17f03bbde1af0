import { startWindow, type WindowFacts } from '../desktop/page/start';
import { expose } from './main-window-script';
import type { PreviewBridge } from './preview-window';

export function start(facts: WindowFacts): void {
  const channel = startWindow(facts);
  if (!channel) return;
  const previewBridge: PreviewBridge = {
    ...(facts.forBridge as Pick<PreviewBridge, 'officialForms'>),
    saveToPDF: (formName) => channel.ask('saveToPDF', formName),
    onPrintPreview: (handler) => channel.on('print-preview', (request: never) => handler({}, request)),
    onAnswersChanged: (handler) => channel.on('answers-changed', (formNames: never) => handler({}, formNames)),
    onCoverLetter: (handler) => channel.on('cover-letter', (request: never) => handler({}, request)),
    sendPrintPreviewReady: () => channel.tell('print-preview-ready', {}),
  };
  expose({ previewBridge });
}
