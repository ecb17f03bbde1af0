import { storedCard, typedCards, type TypedCards } from './card-models';
import { caseVariableTable, type CaseVariableName, type CaseVariables } from './case-variables';
import { formLists, type FormListEntry } from './form-lists';
import type { SessionService } from './session-service';

/** Written by hand in the store for what follows from setting them, or read by name only. */
type OwnMembers =
  'sponsorIsCitizen' | 'alienIsInUs' | 'sponsorPhysicalAddressIsInUs' | 'hasRunPwkCheck' | 'specialStatusNullMeansNo';

type TableMembers = Omit<CaseVariables, OwnMembers> &
  TypedCards & { readonly [List in keyof typeof formLists]: FormListEntry[] };

/** Has a member for every row of three tables: case variables, typed cards and form lists. */
export const TableAccessors = class {} as unknown as new () => TableMembers;

function define(
  name: string,
  get: (store: SessionService) => unknown,
  set?: (store: SessionService, to: never) => void,
) {
  Object.defineProperty(TableAccessors.prototype, name, {
    get(this: SessionService) {
      return get(this);
    },
    set:
      set &&
      function (this: SessionService, value: never) {
        set(this, value);
      },
  });
}

for (const name of Object.keys(caseVariableTable) as CaseVariableName[]) {
  if (caseVariableTable[name].t === 'number') {
    define(
      name,
      (store) => store.getMiscNumber(name),
      (store, value) => store.setMiscNumber(name, value),
    );
  } else {
    define(
      name,
      (store) => store.getMiscBoolean(name),
      (store, value) => store.setMiscBoolean(name, value),
    );
  }
}
for (const name of typedCards) define(name, (store) => storedCard(store, name));
for (const [name, list] of Object.entries(formLists)) define(name, list);
