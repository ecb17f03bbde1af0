import { buildWhatIsOutOfDate } from '../../tools/build.mjs';
import { buildTestHost } from './test-host';

export default async () => {
  await Promise.all([
    buildWhatIsOutOfDate(['host-dev', 'page', 'page-dev', 'preview']),
    buildTestHost('dist/test-host'),
  ]);
};
