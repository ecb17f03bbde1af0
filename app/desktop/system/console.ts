import { bySystem } from './by-system';

/**
 * A click into the black window of a Windows program stops whatever writes there until a key is pressed. So a release says
 * nothing in it; to a file or another program it does.
 */
export function silenceConsole(): void {
  const open = [process.stdout, process.stderr].filter(({ isTTY }) => isTTY);
  const silence = () => open.forEach((output) => (output.write = () => true));
  const leave = () => undefined;
  bySystem({ windows: silence, mac: leave, linux: leave })();
}
