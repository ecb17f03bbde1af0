import { FormRegistry, type RegisteredForm } from '../common/form-registry';

export interface FormPageSet {
  readonly name: string;
  readonly form: RegisteredForm;
  readonly pages: number;
  /** Page pictures are named after the form edition, without the purpose of a form that is filed more than once. */
  readonly image: string;
  /** Whose name heads the additional-information pages, of a form that may end with some. */
  readonly person?: 'sponsor' | 'alien';
}

const short = (name: string, form: RegisteredForm, image: string): FormPageSet => ({ name, form, image, pages: 1 });

const long = (name: string, form: RegisteredForm, pages: number, person: 'sponsor' | 'alien'): FormPageSet => ({
  name,
  form,
  image: form.id,
  pages,
  person,
});

export const FormPageSets: readonly FormPageSet[] = [
  short('FormG1145_Alien', FormRegistry.g1145_alien, 'g-1145-2024-a'),
  short('FormG1145_Sponsor', FormRegistry.g1145_sponsor, 'g-1145-2024-a'),
  short('FormG1450forI130', FormRegistry.g1450_for_i130, 'g-1450-2026-a'),
  short('FormG1450forI131', FormRegistry.g1450_for_i131, 'g-1450-2026-a'),
  short('FormG1450forI485', FormRegistry.g1450_for_i485, 'g-1450-2026-a'),
  short('FormG1450forI765', FormRegistry.g1450_for_i765, 'g-1450-2026-a'),
  short('FormG1650forI130', FormRegistry.g1650_for_i130, 'g-1650-2025-a'),
  short('FormG1650forI131', FormRegistry.g1650_for_i131, 'g-1650-2025-a'),
  short('FormG1650forI485', FormRegistry.g1650_for_i485, 'g-1650-2025-a'),
  short('FormG1650forI765', FormRegistry.g1650_for_i765, 'g-1650-2025-a'),
  long('FormI130', FormRegistry.i130, 12, 'sponsor'),
  long('FormI130a', FormRegistry.i130a, 6, 'alien'),
  long('FormI131', FormRegistry.i131, 14, 'alien'),
  long('FormI765', FormRegistry.i765, 7, 'alien'),
  long('FormI485', FormRegistry.i485, 24, 'alien'),
  long('Formi864', FormRegistry.i864, 12, 'sponsor'),
];
