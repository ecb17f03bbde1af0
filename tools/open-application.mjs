import { spawn } from 'node:child_process';

/** Runs the built application, and ends with it. */
export function openApplication(program, switches) {
  const environment = { ...process.env };
  const { DISPLAY, WAYLAND_DISPLAY, PWK_HEADLESS } = environment;
  if (process.platform === 'linux' && !DISPLAY && !WAYLAND_DISPLAY && !PWK_HEADLESS) {
    console.log('There is no display here: PetitionWorks starts without a window.');
    environment.PWK_HEADLESS = '1';
  }
  const application = spawn(process.execPath, [program, ...switches], { stdio: 'inherit', env: environment });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => application.kill(signal));
  application.on('exit', (code) => process.exit(code ?? 1));
}
