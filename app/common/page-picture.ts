import type { FormId } from './form-registry';

/** Where the preview finds the picture of a form page. Forms that are filed more than once share their blank. */
export function pagePicture(formName: FormId, pageNum: number): string {
  return `pages/${formName.replace(/-(alien|sponsor|for-\d+)$/, '')}-${pageNum}.svg`;
}
