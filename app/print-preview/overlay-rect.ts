import { FormPageLayouts } from '../common/form-page-layouts';

/** Where an overlay lies on its page, in whole points from the top-left corner. */
export interface OverlayRect {
  readonly id: number;
  readonly top: number;
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly type: 'text' | 'check';
}

/** Layouts are measured at 300 pixels an inch. */
const toPoints = (pixels: number): number => Math.round((72 * pixels) / 300);

export function overlayRects(formName: string, pageNum: number): OverlayRect[] {
  const layout = Object.values(FormPageLayouts).find(
    (page) => page.formName === formName && page.pageNum === String(pageNum),
  );
  if (!layout) throw new Error(`couldn't find ${formName}-${pageNum}`);
  return layout.rects.map(({ id, type, top, left, right, bottom }) => ({
    id,
    type,
    top: toPoints(top),
    left: toPoints(left),
    right: toPoints(right),
    bottom: toPoints(bottom),
  }));
}
