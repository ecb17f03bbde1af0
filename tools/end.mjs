import { accessSync, constants, mkdirSync } from 'node:fs';

/** Ends a tool with one sentence that says what to do. */
export function end(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Makes the folder that a tool fills, before it begins its work. */
export function provideFolder(folder) {
  try {
    mkdirSync(folder, { recursive: true });
    accessSync(folder, constants.W_OK);
  } catch {
    end(`Nothing can be written into ${folder}. Please name another folder.`);
  }
}
