import type { CoverLetterRequest, PrintPreviewRequest } from '../common/print-messages';

/** What the main page may reach of the host. Calls that return a value block the page until the host has answered. */
export interface DesktopBridge {
  readonly isDesktop: true;
  readonly myID: string;
  readonly myOS: string;
  readonly secret_dev_chatid_variable?: string;
  readonly secret_prod_chatid_variable?: string;
  readonly userDataDir: string;
  sendMessageToMain<T extends keyof MainPageMessages>(type: T, payload: MainPageMessages[T]): void;
  encode(text: string): string;
  decode(text: string): string;
  downloadAsset(fileName: string): void;
}

export interface MainPageMessages {
  'print-preview-request': PrintPreviewRequest;
  'cover-letter-request': CoverLetterRequest;
}

/** Whole UTF-8 text files inside `userDataDir`. */
export interface FileBridge {
  readTextFile(path: string): string;
  writeTextFile(path: string, text: string): void;
  appendTextFile(path: string, text: string): void;
}

export interface PathBridge {
  joinPath(...pieces: string[]): string;
}

export interface CompressionBridge {
  deflateBase64(text: string): string;
}

declare global {
  interface Window {
    readonly desktopBridge: DesktopBridge;
    readonly fileBridge: FileBridge;
    readonly pathBridge: PathBridge;
    readonly compressionBridge: CompressionBridge;
  }
}
