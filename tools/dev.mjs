import { spawn } from 'node:child_process';
import { openApplication } from './open-application.mjs';
import { installPackages, provideBrowser } from './prepare.mjs';

/** Serves the main page with live reload, and opens the application on it. */
installPackages();
await provideBrowser();
const { buildWhatIsOutOfDate } = await import('./build.mjs');
await buildWhatIsOutOfDate(['host-dev', 'preview', 'sample']);

const server = spawn(process.execPath, ['tools/angular.mjs', 'pwk:serve'], { stdio: ['ignore', 'inherit', 'inherit'] });
server.on('exit', (code) => process.exit(code ?? 1));
process.on('exit', () => server.kill());

while (!(await answers('http://localhost:4200/'))) await new Promise((resolve) => setTimeout(resolve, 200));
openApplication('dist/app/main-dev.mjs', ['--serve']);

function answers(address) {
  return fetch(address).then(
    () => true,
    () => false,
  );
}
