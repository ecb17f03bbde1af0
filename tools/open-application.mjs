import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';

/** Runs the built application, and ends with it. */
export function openApplication(program, switches) {
  const environment = { ...process.env };
  if (process.platform === 'linux' && !hasDisplay(environment) && !environment.PWK_HEADLESS) {
    console.log('PetitionWorks starts without a window. To see it, set DISPLAY to a display that can be reached.');
    environment.PWK_HEADLESS = '1';
  }
  const application = spawn(process.execPath, [program, ...switches], { stdio: 'inherit', env: environment });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => application.kill(signal));
  application.on('exit', (code) => process.exit(code ?? 1));
}

/** Of a display on another computer nobody knows before it is asked. */
function hasDisplay({ DISPLAY = '', WAYLAND_DISPLAY }) {
  const [, number] = /^:(\d+)/.exec(DISPLAY) ?? [];
  return Boolean(WAYLAND_DISPLAY) || (number ? existsSync(`/tmp/.X11-unix/X${number}`) : DISPLAY !== '');
}
