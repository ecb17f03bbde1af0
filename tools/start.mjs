import { openApplication } from './open-application.mjs';
import { installPackages, provideBrowser } from './prepare.mjs';

/** `start.mjs [development] [switches of the application]` */
const [, , ...switches] = process.argv;
const development = switches[0] === 'development';
if (development) switches.shift();

installPackages();
const { buildWhatIsOutOfDate } = await import('./build.mjs');
await provideBrowser();
await buildWhatIsOutOfDate(development ? ['host-dev', 'page-dev', 'preview', 'sample'] : ['host', 'page', 'preview']);
openApplication(`dist/app/main${development ? '-dev' : ''}.mjs`, switches);
