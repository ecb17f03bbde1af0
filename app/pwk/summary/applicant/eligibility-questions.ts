import { Component, computed, inject, input, signal } from '@angular/core';
import { QuestionListService, type SingleQuestion } from '../../cards/kit/question-list-service';
import { numbersBefore } from '../../cards/kit/question-list-table';
import type { SummaryLeaf } from '../../model/summary-leaf';
import { hasYesInQuestionLists, questionLists } from '../../store/question-lists';
import { SessionService } from '../../store/session-service';
import { SummaryCardComponent } from '../summary-card';
import { hasMissing } from '../shown-lines';
import { cardsOf, type Line, type SummaryPart } from '../summary-data';
import { SummaryLinesComponent } from '../summary-lines';

/** Stays as the couple left it until the application ends. */
const isListShown = signal(false);

/** Whether there was a yes among the eligibility questions and, on request, all of them. */
@Component({
  selector: 'eligibility-questions',
  imports: [SummaryCardComponent, SummaryLinesComponent],
  templateUrl: './eligibility-questions.html',
  styles: `
    .inset {
      margin: 24px 0 0;
    }
    h3 {
      font-size: 17px;
    }
    summary-lines {
      display: block;
      margin: 0 -14px;
    }
    summary-lines + .btn {
      margin-top: 12px;
    }
  `,
})
export class EligibilityQuestionsComponent {
  /** Its `moreCards` are the lists, each with its one answer. */
  readonly part = input.required<SummaryPart>();
  readonly unanswered = computed(() => this.part().moreCards!.filter(({ lines }) => hasMissing(lines)));

  private readonly ss = inject(SessionService);
  private readonly questions = inject(QuestionListService).getQuestionList();

  readonly isListShown = isListShown;
  readonly noToAllQuestions = questionLists.every(
    (list) => this.ss[`QuestionList${list}Component`].yesNoTheList.isFalse,
  );
  readonly yesToSomeQuestion = hasYesInQuestionLists(this.ss);
  readonly lists = computed(() => this.writeLists());

  /** Each question has the number of its card, and the one answer of its list. */
  private writeLists() {
    const card = cardsOf(this.ss.applicantSummary, this.ss.ws);
    return questionLists.map((list, index) =>
      card(
        `QuestionList${list}Component`,
        `eligibility-${index + 1}-sc`,
        `Eligibility Questions (Part ${index + 1})`,
        ({ yesNoTheList }) =>
          this.questions.getQuestionsBySection(index + 1).map((entry, at): Line => {
            const number = numbersBefore[index]! + at + 1;
            if (entry.type === 'single') return writeQuestion(`${number}`, entry, yesNoTheList);
            const subQuestions = entry.subQuestions.map((question, letter) =>
              writeQuestion(`${number}.${String.fromCharCode(97 + letter)}`, question, yesNoTheList),
            );
            return [entry.lead!, subQuestions, 'question'];
          }),
      ),
    );
  }
}

const writeQuestion = (number: string, { question }: SingleQuestion, answer: SummaryLeaf): Line => [
  `${number}. ${question}`,
  answer,
  'question',
];
