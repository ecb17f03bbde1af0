import type { BoxValue, FormBox } from '../common/print-messages';

export type OverlayValue = string | number | boolean;

/** What stands in the boxes of one window's forms, corrections included. */
export class BoxValueMap {
  readonly stash = new Map<string, Map<number, OverlayValue>>();
  private readonly open: ReadonlySet<string>;

  constructor(boxValues: readonly BoxValue[], openBoxes: readonly FormBox[] = []) {
    for (const { formName, pageNum, boxID, value } of boxValues) this.setValue(formName, pageNum, boxID, value);
    this.open = new Set(openBoxes.map(({ formName, pageNum, boxID }) => `${formName}-${pageNum}-${boxID}`));
  }

  /** Whether the couple has to fill in this box. */
  isOpen(formName: string, pageNum: number, boxID: number): boolean {
    return this.open.has(`${formName}-${pageNum}-${boxID}`);
  }

  boxesFor(formName: string, pageNum: number): Map<number, OverlayValue> | undefined {
    return this.stash.get(`${formName}-${pageNum}`);
  }

  getValue(formName: string, pageNum: number, boxID: number): OverlayValue | undefined {
    return this.boxesFor(formName, pageNum)?.get(boxID);
  }

  setValue(formName: string, pageNum: number, boxID: number, value: OverlayValue): void {
    const boxes = this.boxesFor(formName, pageNum) ?? new Map<number, OverlayValue>();
    this.stash.set(`${formName}-${pageNum}`, boxes.set(boxID, value));
  }
}
