import { mkdirSync, writeFileSync } from 'node:fs';
import { savedRun } from '../test/support/saved-run';

/** Writes the data that the Debug menu loads as its sample: a couple who have answered everything. */
const run = savedRun();
run.lastIndex = 0;
mkdirSync('sample', { recursive: true });
writeFileSync('sample/sample1 - full.bin', JSON.stringify(run.stuffToSave(), null, 4));
