import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';

/** Shell scripts in place of the system's own programs, for an application that is started with this `PATH`. */
export class StandIns {
  readonly folder = mkdtempSync(join(tmpdir(), 'pwk-programs-'));
  readonly PATH = this.folder + delimiter + process.env['PATH'];

  /** Gives the program's path. Beside it scripts leave what they have to tell. */
  add(name: string, script: string): string {
    const program = join(this.folder, name);
    writeFileSync(program, `#!/bin/sh\n${script}\n`, { mode: 0o755 });
    return program;
  }

  remove(): void {
    rmSync(this.folder, { recursive: true });
  }
}
