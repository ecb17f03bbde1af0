import type { Channel } from './channel';

/** Hands every link that would leave the page, or open another window, to the host's navigation guard. */
export function handLinksToHost(channel: Channel): void {
  const follow = (address: string) => void channel.tell('desktop:follow', address);
  const hear = (event: MouseEvent) => {
    const link = event.composedPath().find((node) => node instanceof HTMLAnchorElement && node.href);
    if (event.defaultPrevented || !(link instanceof HTMLAnchorElement) || link.hasAttribute('download')) return;
    const leaves = link.origin !== location.origin && !/^(javascript|blob|data):$/.test(link.protocol);
    const opensWindow =
      event.button === 1 || event.ctrlKey || event.metaKey || event.shiftKey || link.target === '_blank';
    if (event.button === 2 || !(leaves || opensWindow)) return;
    event.preventDefault();
    follow(link.href);
  };
  addEventListener('click', hear);
  addEventListener('auxclick', hear);
  window.open = (address) => {
    if (address) follow(new URL(address, document.baseURI).href);
    return null;
  };
}
