import { startWindow, type WindowFacts } from '../desktop/page/start';
import { expose } from './main-window-script';
import type { PreviewBridge, PreviewFacts, PreviewMessages, PreviewRequests } from './preview-window';

export function start(facts: WindowFacts): void {
  const channel = startWindow<PreviewRequests, PreviewMessages>(facts);
  if (!channel) return;
  const previewBridge: PreviewBridge = {
    ...(facts.forBridge as PreviewFacts),
    saveToPDF: (formName) => channel.ask('saveToPDF', formName),
    onPrintPreview: (handler) => channel.on('print-preview', (request) => handler({}, request)),
    onAnswersChanged: (handler) => channel.on('answers-changed', (formNames) => handler({}, formNames)),
    onCoverLetter: (handler) => channel.on('cover-letter', (request) => handler({}, request)),
    sendPrintPreviewReady: () => void channel.tell('print-preview-ready', {}),
  };
  expose({ previewBridge });
}
