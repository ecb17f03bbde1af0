import { Component, computed, Directive, inject, input } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { partsOf, placesOf } from '../../../common/cited-places';
import { CardBase } from '../kit/card-base';
import { CardParts } from '../kit/card-parts';
import { makeYesNoGroup } from '../kit/form-controls';
import { QuestionListService } from '../kit/question-list-service';
import { numbersBefore } from '../kit/question-list-table';
import { StatusAdviceComponent } from '../kit/status-advice';

/** Asks once for a whole section of the question list: is any answer yes? */
@Directive()
abstract class QuestionListCard extends CardBase {
  readonly sessionForm = new FormGroup({ yesNoTheList: makeYesNoGroup() });
  abstract readonly currentSectionId: number;
  /** The last number before this card's questions. */
  abstract readonly counterStartNum: number;
  /** A Yes may come from a time without status, or from work without permission. */
  readonly asksAboutStatus: boolean = false;
}

/** The screen of the six cards. What is placed inside stands above the questions. */
@Component({
  selector: 'question-list',
  imports: [CardParts, StatusAdviceComponent],
  templateUrl: './question-list.html',
  styleUrl: './question-list.css',
})
export class QuestionListComponent {
  readonly card = input.required<QuestionListCard>();
  readonly heading = 'Is the answer to any of the following questions "Yes"? Scroll to the bottom to answer.';
  readonly onForm = placesOf('I-485 Question lists');
  readonly explanations = partsOf('I-485 Additional Information');
  readonly letters = 'abcdefghijklmnopqrstuvwxyz';
  private readonly questionList = inject(QuestionListService).getQuestionList();
  readonly sectionName = computed(() => this.questionList.getSectionName(this.card().currentSectionId));
  readonly questions = computed(() => this.questionList.getQuestionsBySection(this.card().currentSectionId));
}

const template = '<question-list [card]="this" />';

@Component({ selector: 'app-question-list-1', imports: [QuestionListComponent], template })
export class QuestionList1Component extends QuestionListCard {
  readonly componentName = 'QuestionList1Component';
  readonly currentSectionId = 1;
  readonly counterStartNum = numbersBefore[0];
  override readonly asksAboutStatus = true;
}

@Component({
  selector: 'app-question-list-2',
  imports: [CardParts, QuestionListComponent],
  template: `
    @let name = person.firstName;
    <question-list [card]="this">
      <p class="lead">
        <b>Questions 11. – 28.</b> {{ name }} must answer Yes to any of these questions that applies to {{ name }}, even
        if {{ name }}'s records were sealed or cleared in another way, or if anyone, such as a judge, a law enforcement
        officer or a lawyer, told {{ name }} that there is no record any more. It makes no difference whether it
        happened in the United States or anywhere else in the world.
      </p>
      <expand-item infoTitle="Show more info" smallFont>
        <p>
          {{ name }} must report all arrests and charges, including those from {{ name }}'s years as a minor (under 18).
          Under U.S. immigration law, a finding of juvenile delinquency is not a conviction. But a minor can also be
          charged as an adult, and then be convicted. If an arrest ended in a finding of juvenile delinquency and not in
          a conviction, send a copy of the court document that shows it.
        </p>
        <p>
          Traffic fines and traffic incidents without a physical arrest need no documents if the only penalty was a fine
          of less than $500 or points on the driver's license. They do need documents if they led to criminal charges or
          involved alcohol, drugs, or injury to a person or property.
        </p>
      </expand-item>
    </question-list>
  `,
})
export class QuestionList2Component extends QuestionListCard {
  readonly componentName = 'QuestionList2Component';
  readonly currentSectionId = 2;
  readonly counterStartNum = numbersBefore[1];
}

@Component({ selector: 'app-question-list-3', imports: [QuestionListComponent], template })
export class QuestionList3Component extends QuestionListCard {
  readonly componentName = 'QuestionList3Component';
  readonly currentSectionId = 3;
  readonly counterStartNum = numbersBefore[2];
}

@Component({ selector: 'app-question-list-5', imports: [QuestionListComponent], template })
export class QuestionList5Component extends QuestionListCard {
  readonly componentName = 'QuestionList5Component';
  readonly currentSectionId = 4;
  readonly counterStartNum = numbersBefore[3];
}

@Component({ selector: 'app-question-list-6', imports: [QuestionListComponent], template })
export class QuestionList6Component extends QuestionListCard {
  readonly componentName = 'QuestionList6Component';
  readonly currentSectionId = 5;
  readonly counterStartNum = numbersBefore[4];
  override readonly asksAboutStatus = true;
}

@Component({ selector: 'app-question-list-7', imports: [QuestionListComponent], template })
export class QuestionList7Component extends QuestionListCard {
  readonly componentName = 'QuestionList7Component';
  readonly currentSectionId = 6;
  readonly counterStartNum = numbersBefore[5];
}
