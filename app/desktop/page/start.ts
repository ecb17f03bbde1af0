import { matchesAccelerator } from '../accelerator';
import type { DrawnMenu } from '../menu';
import type { Requests, WindowRequests } from '../requests';
import { Channel } from './channel';
import { handLinksToHost } from './links';
import { MenuBar } from './menu-bar';

export interface WindowFacts {
  /** Of the window's own page; any other page gets nothing. */
  readonly origin: string;
  readonly key: string;
  readonly mac: boolean;
  readonly title?: string;
  readonly menus: DrawnMenu[];
  readonly hotkeys: readonly string[];
  readonly developerTools: boolean;
  readonly forBridge: unknown;
}

/** Would save the page itself. */
const browserKeys = ['CmdOrCtrl+S'];
const developerToolsKeys = ['F12', 'Ctrl+Shift+I', 'Ctrl+Shift+J', 'Ctrl+Shift+C', 'Alt+Command+I'];

/** Runs before the page's own scripts. Gives the channel to the host, but only to the window's own page. */
export function startWindow<Asked extends Requests<Asked>, Heard = object>(
  facts: WindowFacts,
): Channel<Asked, Heard> | undefined {
  if (window !== window.top || location.origin !== facts.origin) return undefined;
  const channel = new Channel<WindowRequests, { menus: DrawnMenu[] }>(facts.key);
  handLinksToHost(channel);
  addEventListener('keydown', (event) => {
    const hotkey = facts.hotkeys.find((key) => matchesAccelerator(event, key, facts.mac));
    const refusedKeys = facts.developerTools ? browserKeys : [...browserKeys, ...developerToolsKeys];
    const refused = refusedKeys.some((key) => matchesAccelerator(event, key, facts.mac));
    if (hotkey) void channel.tell('desktop:hotkey', hotkey);
    if (hotkey || refused) event.preventDefault();
  });
  const whenParsed = () => {
    if (facts.title) document.title = facts.title;
    if (facts.menus.length === 0) return;
    const bar = new MenuBar(channel, facts.mac);
    bar.draw(facts.menus);
    channel.on('menus', (menus) => bar.draw(menus));
  };
  document.addEventListener('readystatechange', whenParsed, { once: true });
  return new Channel(facts.key);
}
