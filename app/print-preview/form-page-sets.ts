import { FormRegistry, type FormKey } from '../common/form-registry';

export interface FormPageSet {
  /** Shown at the route of this name. */
  readonly name: string;
  readonly form: (typeof FormRegistry)[FormKey];
  /** Whose name heads the additional-information pages, of a form that may end with some. */
  readonly person?: 'sponsor' | 'alien';
}

export const FormPageSets: readonly FormPageSet[] = [
  { name: 'FormG1145_Alien', form: FormRegistry.g1145_alien },
  { name: 'FormG1145_Sponsor', form: FormRegistry.g1145_sponsor },
  { name: 'FormG1450forI130', form: FormRegistry.g1450_for_i130 },
  { name: 'FormG1450forI131', form: FormRegistry.g1450_for_i131 },
  { name: 'FormG1450forI485', form: FormRegistry.g1450_for_i485 },
  { name: 'FormG1450forI765', form: FormRegistry.g1450_for_i765 },
  { name: 'FormG1650forI130', form: FormRegistry.g1650_for_i130 },
  { name: 'FormG1650forI131', form: FormRegistry.g1650_for_i131 },
  { name: 'FormG1650forI485', form: FormRegistry.g1650_for_i485 },
  { name: 'FormG1650forI765', form: FormRegistry.g1650_for_i765 },
  { name: 'FormI130', form: FormRegistry.i130, person: 'sponsor' },
  { name: 'FormI130a', form: FormRegistry.i130a, person: 'alien' },
  { name: 'FormI131', form: FormRegistry.i131, person: 'alien' },
  { name: 'FormI765', form: FormRegistry.i765, person: 'alien' },
  { name: 'FormI485', form: FormRegistry.i485, person: 'alien' },
  { name: 'Formi864', form: FormRegistry.i864, person: 'sponsor' },
];
