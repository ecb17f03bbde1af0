import { copyFileSync, existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { importTypeScript } from './import-typescript.mjs';

/** The pictures that `npm run forms` has made of official blanks; git does not keep them. */
export const officialPictures = 'official-forms';

/** Puts the pictures of all form pages into the built preview: the official one where there is one, else our drawing. */
export async function writePagePictures(preview) {
  const { FormSources } = await importTypeScript('app/common/forms/form-sources.ts');
  const { drawPage } = await importTypeScript('app/common/forms/draw-page.ts');
  const { pagePicture } = await importTypeScript('app/common/page-picture.ts');
  for (const form of FormSources) {
    for (const index of form.pages.keys()) {
      const picture = pagePicture(form.ids[0], index + 1);
      const official = join(officialPictures, basename(picture));
      mkdirSync(join(preview, 'pages'), { recursive: true });
      if (existsSync(official)) copyFileSync(official, join(preview, picture));
      else writeFileSync(join(preview, picture), drawPage(form, index + 1));
    }
  }
}
