import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { placeForBrowser, removeForeignLock } from './system/browser-folder';
import { withPatience } from './system/patience';

/** The browser asks some name servers on its own whether they speak its newer protocol. */
const browserPreferences = { dns_over_https: { mode: 'off' } };
const preferences = {
  autofill: { credit_card_enabled: false, profile_enabled: false },
  credentials_enable_service: false,
  profile: { password_manager_enabled: false },
  translate: { enabled: false },
};

/** Gives the browser's own folder for the application's windows; what is typed there is neither kept nor offered again. */
export function prepareProfile(program: string, wanted: string): string {
  const folder = placeForBrowser(program, wanted);
  mkdirSync(join(folder, 'Default'), { recursive: true });
  removeForeignLock(folder);
  // Newer browsers have the second, with a key that everybody knows.
  for (const name of ['Sessions', 'Sessions_Encrypted']) forbidSessions(join(folder, 'Default', name));
  prefer(join(folder, 'Default', 'Preferences'), 'credentials_enable_service', preferences);
  prefer(join(folder, 'Local State'), 'dns_over_https', browserPreferences);
  return folder;
}

/** Leaves a file of the browser's as it is once the value under `sign` shows that the preferences are in it. */
function prefer(file: string, sign: string, preferences: Record<string, unknown>): void {
  const stored = existsSync(file) ? readPreferences(file) : {};
  if (JSON.stringify(stored[sign]) === JSON.stringify(preferences[sign])) return;
  withPatience(file, () => writeFileSync(file, JSON.stringify({ ...stored, ...preferences })));
}

/** There the browser would keep all windows with what their fields hold, to open them again; it cannot where a file is. */
function forbidSessions(folder: string): void {
  if (statSync(folder, { throwIfNoEntry: false })?.isFile()) return;
  rmSync(folder, { recursive: true, force: true });
  writeFileSync(folder, '');
}

function readPreferences(file: string): Record<string, unknown> {
  try {
    return JSON.parse(withPatience(file, () => readFileSync(file, 'utf8'))) as Record<string, unknown>;
  } catch {
    return {};
  }
}
