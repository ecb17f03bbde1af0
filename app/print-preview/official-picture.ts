import type { FormId } from '../common/form-registry';
import { pagePicture } from '../common/page-picture';

/** Set by the build: the pictures of official pages that it has found. */
declare const officialPictures: readonly string[];

/** Where the official picture of a page lies. Without one the page is a working copy. */
export function officialPicture(formName: FormId, pageNum: number): string | null {
  const file = pagePicture(formName, pageNum);
  return officialPictures.includes(file) ? `pages/${file}` : null;
}
