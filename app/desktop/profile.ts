import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const preferences = {
  autofill: { credit_card_enabled: false, profile_enabled: false },
  credentials_enable_service: false,
  profile: { password_manager_enabled: false },
  translate: { enabled: false },
};

/** The browser's own folder for the application's windows; what is typed there is neither kept nor offered again. */
export function prepareProfile(folder: string): void {
  const file = join(folder, 'Default', 'Preferences');
  const stored = existsSync(file) ? readPreferences(file) : {};
  if (stored['credentials_enable_service'] === false) return;
  mkdirSync(join(folder, 'Default'), { recursive: true });
  writeFileSync(file, JSON.stringify({ ...stored, ...preferences }));
}

function readPreferences(file: string): Record<string, unknown> {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as Record<string, unknown>;
  } catch {
    return {};
  }
}
