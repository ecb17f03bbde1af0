import { Component, inject, signal } from '@angular/core';
import { QuestionListService } from '../../cards/kit/question-list-service';
import { SessionService } from '../../store/session-service';
import { SummaryCardComponent } from '../summary-card';
import { cardsOf, type Line } from '../summary-data';

const lists = [1, 2, 3, 5, 6, 7] as const;

/** Stays as the couple left it until the application ends. */
const isListShown = signal(false);

/** Whether there was a yes among the eligibility questions and, on request, all of them. */
@Component({
  selector: 'eligibility-questions',
  imports: [SummaryCardComponent],
  templateUrl: './eligibility-questions.html',
  styles: `
    .inset {
      margin: 24px 0 0;
    }
    h3 {
      font-size: 17px;
    }
  `,
})
export class EligibilityQuestionsComponent {
  private readonly ss = inject(SessionService);
  private readonly questions = inject(QuestionListService).getQuestionList();

  readonly isListShown = isListShown;
  readonly noToAllQuestions = lists.every((list) => this.ss[`QuestionList${list}Component`].yesNoTheList.isFalse);
  readonly yesToSomeQuestion = lists.some((list) => !this.ss[`eligibleTheQuestionList${list}`]);
  readonly questionLists = this.writeLists();

  /** The questions are numbered through all lists. Each has the one answer of its list. */
  private writeLists() {
    const card = cardsOf(this.ss.applicantSummary);
    let number = 0;
    return lists.map((list, index) =>
      card(
        `QuestionList${list}Component`,
        'eligibility-sc',
        `Eligibility Questions (Part ${index + 1})`,
        ({ yesNoTheList }) =>
          this.questions.getQuestionsBySection(index + 1).map((entry): Line => {
            number++;
            if (entry.type === 'single') return [`${number}. ${entry.question}`, yesNoTheList, 'question'];
            const subQuestions = entry.subQuestions.map(({ question }, at): Line => {
              return [`${number}.${'abcdefghi'[at]}. ${question}`, yesNoTheList, 'question'];
            });
            return [entry.lead!, subQuestions, 'question'];
          }),
      ),
    );
  }
}
