export interface KeyPress {
  readonly key: string;
  /** Of the physical key, such as "KeyQ". */
  readonly code: string;
  readonly ctrlKey: boolean;
  readonly metaKey: boolean;
  readonly altKey: boolean;
  readonly shiftKey: boolean;
}

const keyNames: Record<string, string> = { left: 'arrowleft', right: 'arrowright', up: 'arrowup', down: 'arrowdown' };
const arrows: Record<string, string> = { left: '←', right: '→', up: '↑', down: '↓' };

/** Reads texts such as "CmdOrCtrl+Left" or "Alt+Command+I". */
function parse(accelerator: string, mac: boolean) {
  const parts = accelerator.toLowerCase().split('+');
  const key = parts.pop() ?? '';
  const either = parts.some((part) => part === 'cmdorctrl' || part === 'commandorcontrol');
  return {
    key,
    ctrlKey: parts.includes('ctrl') || parts.includes('control') || (either && !mac),
    metaKey: parts.includes('cmd') || parts.includes('command') || (either && mac),
    altKey: parts.includes('alt'),
    shiftKey: parts.includes('shift'),
  };
}

/** Keyboards without Latin letters have those of shortcuts where an English keyboard has them. */
function keyOf({ key, code }: KeyPress): string {
  const [, letter] = /^Key(.)$/.exec(code) ?? [];
  return (letter && !/^[a-z]$/i.test(key) ? letter : key).toLowerCase();
}

export function matchesAccelerator(press: KeyPress, accelerator: string, mac: boolean): boolean {
  const wanted = parse(accelerator, mac);
  return (
    keyOf(press) === (keyNames[wanted.key] ?? wanted.key) &&
    press.ctrlKey === wanted.ctrlKey &&
    press.metaKey === wanted.metaKey &&
    press.altKey === wanted.altKey &&
    press.shiftKey === wanted.shiftKey
  );
}

export function describeAccelerator(accelerator: string, mac: boolean): string {
  const { key, ctrlKey, metaKey, altKey, shiftKey } = parse(accelerator, mac);
  const held = mac
    ? [ctrlKey && '⌃', altKey && '⌥', shiftKey && '⇧', metaKey && '⌘']
    : [ctrlKey && 'Ctrl', altKey && 'Alt', shiftKey && 'Shift'];
  const shown = arrows[key] ?? key.toUpperCase();
  return [...held.filter(Boolean), shown].join(mac ? '' : '+');
}
