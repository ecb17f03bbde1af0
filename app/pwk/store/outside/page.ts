/** What the store uses of the window; tests hand in a stand-in. */
export interface Page extends Pick<
  Window,
  'desktopBridge' | 'fileBridge' | 'pathBridge' | 'compressionBridge' | 'addEventListener'
> {
  readonly document: Pick<Document, 'dispatchEvent'>;
  readonly localStorage: Pick<Storage, 'getItem' | 'setItem'>;
}
