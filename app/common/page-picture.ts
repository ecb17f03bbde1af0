import type { FormId } from './form-registry';

/** The file with the official picture of a form page. Forms that are filed more than once share their blank. */
export function pagePicture(formName: FormId, pageNum: number): string {
  return `${formName.replace(/-(alien|sponsor|for-\d+)$/, '')}-${pageNum}.svg`;
}
