import { walkTheWholeRoad } from '../support/whole-road';

walkTheWholeRoad('lprInUS');
