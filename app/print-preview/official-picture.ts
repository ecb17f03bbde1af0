import type { FormId } from '../common/form-registry';
import { formSourceOf } from '../common/forms/form-sources';
import { pagePicture } from '../common/page-picture';

/** Where the official picture of a page lies. Without one the whole form is a working copy. */
export function officialPicture(formName: FormId, pageNum: number): string | null {
  const isOfficial = window.previewBridge.officialForms.includes(formSourceOf(formName).pretty);
  return isOfficial ? `pages/${pagePicture(formName, pageNum)}` : null;
}
