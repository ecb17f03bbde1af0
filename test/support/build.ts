import { buildWhatIsOutOfDate } from '../../tools/build.mjs';

export default () => buildWhatIsOutOfDate(['host-dev', 'page', 'preview']);
