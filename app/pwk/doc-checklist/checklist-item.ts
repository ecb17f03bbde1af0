import type { Rule } from './case-facts';
import type { ChecklistItemSpec, DistributionKey } from './checklist-rows';
import type { ChecklistService } from './checklist-service';

/** Saved in the data file as these numbers. */
export enum ChecklistItemState {
  Incomplete = 0,
  Complete = 1,
  Skipped = 2,
}

export interface UserDefinedCard {
  readonly ID: string;
  readonly display: string;
  readonly category: string;
}

export const always: Rule = () => true;

export class ChecklistItem {
  readonly ID: string;
  readonly detailsTemplate: string | null;
  readonly displayTemplate: string;
  readonly required: boolean;
  readonly requiredIfAvailable: boolean;
  readonly applicable: Rule;
  readonly coverLetterTemplate: string;

  constructor(
    readonly spec: ChecklistItemSpec,
    readonly cl: ChecklistService,
    readonly category: string,
    readonly distribution: ReadonlySet<DistributionKey>,
    readonly categoryApplicability: Rule,
    readonly createdByUser: boolean,
  ) {
    this.ID = spec.id;
    this.detailsTemplate = spec.details;
    this.displayTemplate = spec.display;
    this.required = spec.required ?? false;
    this.requiredIfAvailable = spec.requiredIfAvailable ?? false;
    this.applicable = spec.applicable ?? always;
    this.coverLetterTemplate = spec.coverLetterName ?? spec.display;
  }

  get completed(): boolean {
    return this.cl.getState(this.ID) === ChecklistItemState.Complete;
  }

  set completed(completed: boolean) {
    this.cl.setState(this.ID, completed ? ChecklistItemState.Complete : ChecklistItemState.Incomplete);
  }

  get skipped(): boolean {
    return this.cl.getState(this.ID) === ChecklistItemState.Skipped;
  }

  set skipped(skipped: boolean) {
    this.cl.setState(this.ID, skipped ? ChecklistItemState.Skipped : ChecklistItemState.Incomplete);
  }

  toBundle(): UserDefinedCard {
    return { ID: this.ID, display: this.displayTemplate, category: this.category };
  }
}
