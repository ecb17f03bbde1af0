import { escapeMarkup } from '../../common/escape-markup';
import type { SessionService } from './session-service';

const insertions: Record<string, (store: SessionService) => string | undefined> = {
  'ss.alien.firstName': ({ alien }) => alien.firstName,
  'ss.sponsor.firstName': ({ sponsor }) => sponsor.firstName,
  'ss.alien.lastName': ({ alien }) => alien.lastName,
  'ss.sponsor.lastName': ({ sponsor }) => sponsor.lastName,
  'ss.alien.genderPossessive': (store) => store.alien3rd('pos'),
  'ss.alien.genderThird': (store) => store.alien3rd(),
};

const placeholder = /\{\{\s*([\w.]+)\s*\}\}/g;

export function fillTemplate(store: SessionService, text: string | null | undefined): string | null {
  return fill(store, text, (inserted) => inserted);
}

/** For a text that is shown as markup: what the couple typed stays text there. */
export function fillMarkup(store: SessionService, markup: string | null | undefined): string | null {
  return fill(store, markup, escapeMarkup);
}

function fill(store: SessionService, text: string | null | undefined, write: (inserted: string) => string) {
  if (!text) return null;
  return text.replace(placeholder, (unchanged, key: string) => {
    const insertion = Object.hasOwn(insertions, key) ? insertions[key] : undefined;
    return insertion ? write(insertion(store) ?? '') : unchanged;
  });
}
