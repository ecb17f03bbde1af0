import type { FormId } from './form-registry';
import { FormSources } from './forms/form-sources';
import { rectsOf, type PageRect } from './forms/page-source';

export interface FormPageLayout {
  readonly formName: FormId;
  readonly pageNum: string;
  readonly rects: readonly PageRect[];
}

/** The boxes of every page, under keys such as i-130-2024-b-p12. */
export const FormPageLayouts: Readonly<Record<string, FormPageLayout>> = Object.fromEntries(
  FormSources.flatMap(({ ids, pages }) =>
    ids.flatMap((formName) =>
      pages.map((page, index): [string, FormPageLayout] => {
        const pageNum = String(index + 1);
        return [`${formName}-p${pageNum}`, { formName, pageNum, rects: rectsOf(page) }];
      }),
    ),
  ).sort(([a], [b]) => (a < b ? -1 : 1)),
);
