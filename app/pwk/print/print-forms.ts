import { Component, ViewChild, type AfterViewInit, type TemplateRef } from '@angular/core';
import { ActivatedRoute, RouterLink } from '@angular/router';
import { NgbModal } from '@ng-bootstrap/ng-bootstrap';
import { FormRegistry } from '../../common/form-registry';
import { letterTitles } from '../../common/letter-titles';
import { statePages } from '../../common/outside-pages';
import { helpPage } from '../../common/outside-sites';
import { ExpandItemComponent } from '../cards/kit/expand-item';
import { GuideBase } from '../cards/kit/guide-base';
import { NavigationButtonsComponent } from '../cards/kit/navigation-buttons';
import { ApiService } from '../store/api-service';
import type { FormListEntry } from '../store/form-lists';
import { firstUnansweredQuestionList, hasYesInQuestionLists } from '../store/question-lists';
import { SessionService } from '../store/session-service';
import { AnswersBeforePrintComponent } from './answers-before-print';
import { formatErrorCode } from './error-code';
import { checkFormExpiration, formExpirationDateDic } from './form-expiration';
import { PaperComponent } from './paper';
import { PrintInstructionsComponent } from './print-instructions';
import { loadFormFilling, Previews } from './previews';
import { PrintRemindersComponent } from './print-reminders';
import { sourcesOf } from './print-sources';
import { WorkingCopiesComponent } from './working-copies';

@Component({
  selector: 'app-print-forms',
  imports: [
    AnswersBeforePrintComponent,
    ExpandItemComponent,
    NavigationButtonsComponent,
    PaperComponent,
    PrintInstructionsComponent,
    PrintRemindersComponent,
    RouterLink,
    WorkingCopiesComponent,
  ],
  templateUrl: './print-forms.html',
  styleUrl: './print-forms.css',
})
export class PrintFormsComponent extends GuideBase implements AfterViewInit {
  readonly componentName = 'PrintFormsComponent';
  sponsorForms: FormListEntry[] | null = null;
  alienForms: FormListEntry[] | null = null;
  allForms: FormListEntry[] = [];
  yesTo485SuicideQuestion = false;
  /** The address of the first question list without an answer. */
  unansweredQuestions?: string;
  readonly form485ID = FormRegistry.i485.id;
  readonly formExpirationDateDic = formExpirationDateDic;
  readonly checkFormExpiration = checkFormExpiration;
  readonly sourcesOf = sourcesOf;
  readonly formQuestions = helpPage('/info/frequently-asked-form-questions/');
  readonly support = helpPage('/');
  readonly visaApplication = statePages.consularApplicationCenter;
  readonly letterTitles = letterTitles;

  /** The forms and letters whose previews are on their way. */
  readonly opening = new Set<string>();
  readonly letters = { petition: FormRegistry.i130.coverLetterName, adjustment: FormRegistry.i485.coverLetterName };

  /** What the support needs to know of the last failure. */
  err: string | null = null;
  @ViewChild('errorModal') errorModal?: TemplateRef<unknown>;

  constructor(
    sessionService: SessionService,
    private readonly api: ApiService,
    private readonly previews: Previews,
    route: ActivatedRoute,
    private readonly modalService: NgbModal,
  ) {
    super(sessionService, route);
  }

  override ngOnInit(): void {
    const { sponsorForms, alienForms } = this.ss.selectForms(this.isOnSub1, this.isOnSub2, true);
    this.sponsorForms = sponsorForms;
    this.alienForms = alienForms;
    this.allForms = [...sponsorForms, ...(alienForms ?? [])];
    this.yesTo485SuicideQuestion = hasYesInQuestionLists(this.ss);
    const unanswered = firstUnansweredQuestionList(this.ss);
    this.unansweredQuestions = unanswered && this.ss.ws.topLevel.lookupUrlByCardName(unanswered);
  }

  ngAfterViewInit(): void {
    loadFormFilling().catch((error) => console.warn('the forms could not be prepared:', error));
  }

  async download({ formNum }: FormListEntry): Promise<void> {
    await this.show(formNum, async () => {
      await this.previews.showForm(formNum);
      if (/i-(485|130|864)/.test(formNum)) void this.api.suPrint(formNum, this.ss.chatId);
    });
  }

  downloadSponsorCoverLetter(): Promise<void> {
    return this.showLetter(this.letters.petition);
  }
  downloadApplicantCoverLetter(): Promise<void> {
    return this.showLetter(this.letters.adjustment);
  }
  private showLetter(formName: string): Promise<void> {
    return this.show(formName, () => this.previews.showLetter(formName));
  }

  private async show(paper: string, openPreview: () => Promise<void>): Promise<void> {
    this.opening.add(paper);
    try {
      await openPreview();
    } catch (error) {
      this.err = formatErrorCode(error);
      this.modalService.open(this.errorModal, { size: 'lg', ariaLabelledBy: 'error-title' });
    } finally {
      this.opening.delete(paper);
    }
  }
}
