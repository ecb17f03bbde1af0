export interface RegisteredForm {
  /** Form number, edition and, where a form exists more than once, which one it is. */
  readonly id: string;
  readonly pretty: string;
  readonly coverLetterName?: string;
}

export const FormRegistry = {
  g1145_alien: { id: 'g-1145-2024-a-alien', pretty: 'G-1145' },
  g1145_sponsor: { id: 'g-1145-2024-a-sponsor', pretty: 'G-1145' },
  g1450_for_i130: { id: 'g-1450-2026-a-for-130', pretty: 'G-1450' },
  g1450_for_i131: { id: 'g-1450-2026-a-for-131', pretty: 'G-1450' },
  g1450_for_i485: { id: 'g-1450-2026-a-for-485', pretty: 'G-1450' },
  g1450_for_i765: { id: 'g-1450-2026-a-for-765', pretty: 'G-1450' },
  g1650_for_i130: { id: 'g-1650-2025-a-for-130', pretty: 'G-1650' },
  g1650_for_i131: { id: 'g-1650-2025-a-for-131', pretty: 'G-1650' },
  g1650_for_i485: { id: 'g-1650-2025-a-for-485', pretty: 'G-1650' },
  g1650_for_i765: { id: 'g-1650-2025-a-for-765', pretty: 'G-1650' },
  i485: { id: 'i-485-2026-b', pretty: 'I-485', coverLetterName: 'cover-letter-i-485-2026-b' },
  i765: { id: 'i-765-2026-c', pretty: 'I-765' },
  i130: { id: 'i-130-2024-b', pretty: 'I-130', coverLetterName: 'cover-letter-i-130' },
  i130a: { id: 'i-130a-2024-b', pretty: 'I-130A' },
  i131: { id: 'i-131-2025-a', pretty: 'I-131' },
  i864: { id: 'i-864-2026-a', pretty: 'I-864' },
} as const satisfies Record<string, RegisteredForm>;

export type FormKey = keyof typeof FormRegistry;
export type FormId = (typeof FormRegistry)[FormKey]['id'];
