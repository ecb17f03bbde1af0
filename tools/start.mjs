import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { installPackages, provideBrowser } from './prepare.mjs';

/** `start.mjs [development] [switches of the application]` */
process.chdir(join(import.meta.dirname, '..'));
const [, , ...switches] = process.argv;
const development = switches[0] === 'development';
if (development) switches.shift();

installPackages();
const { buildWhatIsOutOfDate } = await import('./build.mjs');
await provideBrowser();
await buildWhatIsOutOfDate(development ? ['host-dev', 'page-dev', 'preview', 'sample'] : ['host', 'page', 'preview']);

const environment = { ...process.env };
if (process.platform === 'linux' && !environment.DISPLAY && !environment.WAYLAND_DISPLAY && !environment.PWK_HEADLESS) {
  console.log('There is no display here: PetitionWorks starts without a window.');
  environment.PWK_HEADLESS = '1';
}
const application = spawn(process.execPath, [`dist/app/main${development ? '-dev' : ''}.mjs`, ...switches], {
  stdio: 'inherit',
  env: environment,
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => application.kill(signal));
application.on('exit', (code) => process.exit(code ?? 1));
