import { Injectable } from '@angular/core';
import { SessionService } from '../../store/session-service';
import { QuestionListTable, type QuestionSetSpec, type QuestionSpec } from './question-list-table';

/** Also for a wrapped entry. */
export function isQuestionSetSpec<Entry extends object>(entry: Entry): entry is Extract<Entry, { type: 'set' }> {
  return 'type' in entry && entry.type === 'set';
}

/** The texts are markup, the names in them text. */
export function fillQuestionTemplate(text: string | undefined, ss: SessionService): string | null {
  return ss.fillMarkup(text);
}

export class SingleQuestion {
  readonly type = 'single';
  readonly id: number;

  constructor(
    readonly questionSpec: QuestionSpec,
    readonly ss: SessionService,
  ) {
    this.id = questionSpec.id;
  }

  get note(): string | null {
    return fillQuestionTemplate(this.questionSpec.note, this.ss);
  }
  get question(): string | null {
    return fillQuestionTemplate(this.questionSpec.question, this.ss);
  }
  get onForm(): number {
    return this.questionSpec.onForm;
  }
  get largeNote(): boolean {
    return !!this.questionSpec.largeNote;
  }
}

export class QuestionSet {
  readonly type = 'set';
  readonly subQuestions: readonly SingleQuestion[];

  constructor(
    readonly questionSetSpec: QuestionSetSpec,
    readonly ss: SessionService,
  ) {
    this.subQuestions = questionSetSpec.subQuestions.map((spec) => new SingleQuestion(spec, ss));
  }

  get lead(): string | null {
    return fillQuestionTemplate(this.questionSetSpec.lead, this.ss);
  }
  get note(): string | null {
    return fillQuestionTemplate(this.questionSetSpec.note, this.ss);
  }
}

/** The table's questions by section, with the names as they are when a text is read. */
export class QuestionList {
  readonly __questionsBySection: ReadonlyMap<
    number,
    { readonly name: string; readonly questions: readonly (SingleQuestion | QuestionSet)[] }
  >;

  constructor(readonly ss: SessionService) {
    this.__questionsBySection = new Map(
      QuestionListTable.questionList.map(({ id, name, questions }) => [
        id,
        {
          name,
          questions: questions.map((spec) =>
            isQuestionSetSpec(spec) ? new QuestionSet(spec, ss) : new SingleQuestion(spec, ss),
          ),
        },
      ]),
    );
  }

  getQuestionsBySection(sectionId: number) {
    return this.section(sectionId).questions;
  }

  getSectionName(sectionId: number): string {
    return this.section(sectionId).name;
  }

  private section(id: number) {
    const section = this.__questionsBySection.get(id);
    if (!section) throw new Error(`there is no question section ${id}`);
    return section;
  }
}

@Injectable({ providedIn: 'root' })
export class QuestionListService {
  private ql?: QuestionList;

  constructor(readonly ss: SessionService) {}

  getQuestionList(): QuestionList {
    return (this.ql ??= new QuestionList(this.ss));
  }
}
