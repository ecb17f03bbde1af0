export const Categories = ['citizenInUS', 'lprInUS', 'citizenAbroad', 'lprAbroad'] as const;
export type Category = (typeof Categories)[number];

type Flag = 'isOnSub1' | 'isOnSub2';

export interface RouteData {
  readonly isStepComponent?: true;
  readonly id?: string;
  readonly title?: string;
  readonly category?: Category;
  readonly isDocStep?: true;
  readonly isSub1Step?: true;
  readonly stepIntro?: true;
  readonly isStep5Intro?: true;
  readonly stepNumber?: number;
  readonly stepName?: string;
  readonly name?: string;
  readonly isOnSub1?: true;
  readonly isOnSub2?: true;
  readonly isSummaryPage?: true;
  readonly partUsesDocCardType?: true;
}

export interface RouteRecord {
  readonly path: string;
  /** Class name of the component that shows this address. */
  readonly view?: string;
  readonly redirectTo?: string;
  readonly data?: RouteData;
  readonly children?: readonly RouteRecord[];
}

function card(path: number | 'intro', name: string, keys: RouteData = {}): RouteRecord {
  return { path: `card/${path}`, view: name, data: { name, ...keys } };
}

/** Known by its address only: no lookup by name reaches it. */
function namelessCard(path: number | 'intro', view: string): RouteRecord {
  return { path: `card/${path}`, view };
}

function part(id: number, title: string, cards: readonly RouteRecord[], keys: RouteData = {}): RouteRecord {
  const first = cards.find(({ path }) => path === 'card/intro') ?? { path: 'card/1' };
  if (new Set(cards.map(({ path }) => path)).size < cards.length)
    throw new Error(`two cards of ${title} share a number`);
  const toFirst = { path: '', redirectTo: first.path };
  return { path: `part/${id}`, view: 'PartsComponent', data: { title, ...keys }, children: [toFirst, ...cards] };
}

function docPart(id: number, title: string, cards: readonly RouteRecord[]): RouteRecord {
  return part(id, title, cards, { partUsesDocCardType: true });
}

interface StepIntro {
  readonly view: string;
  readonly stepName: string;
  readonly keys?: RouteData;
  readonly partKeys?: RouteData;
}

function step(path: string, keys: RouteData, intro: StepIntro, parts: readonly RouteRecord[]): RouteRecord {
  const id = path.slice(-1);
  const introCard = {
    path: '',
    view: intro.view,
    data: { stepNumber: Number(id), stepName: intro.stepName, ...intro.keys },
  };
  const introPart = {
    path: '',
    view: 'PartsComponent',
    data: { stepIntro: true, ...intro.partKeys } as const,
    children: [introCard],
  };
  const summary = parts.find(({ data }) => data?.isSummaryPage);
  const toSummary = summary ? [{ path: 'summary', redirectTo: `${summary.path}/card/1` }] : [];
  return {
    path,
    view: 'StepsComponent',
    data: { isStepComponent: true, id, ...keys },
    children: [...toSummary, introPart, ...parts],
  };
}

const applicantStep = step(
  'step/1',
  { title: 'Applicant info' },
  { view: 'Step1IntroComponent', stepName: 'Applicant Info' },
  [
    part(1, 'Personal info', [
      card(1, 'LegalNameComponent'),
      card(2, 'OtherNamesComponent'),
      card(3, 'NativeNameComponent'),
      card(4, 'BasicInfoComponent'),
      card(5, 'BiographicInfoComponent'),
    ]),
    part(2, 'Immigration info', [
      namelessCard('intro', 'Part2IntroComponent'),
      card(2, 'LastEntryComponent'),
      card(3, 'I94NumberComponent'),
      card(4, 'JVisaComponent'),
      card(5, 'PrevGreenCardAppComponent'),
      card(1, 'BarsToAdjustmentComponent'),
    ]),
    part(3, 'Family', [
      card('intro', 'Part3IntroComponent'),
      card(1, 'AlienMotherComponent'),
      card(2, 'AlienFatherComponent'),
      card(3, 'CurrentMarriageComponent'),
      card(4, 'PrevMarriageComponent'),
      card(5, 'AlienChildrenComponent'),
    ]),
    part(4, 'Work & school', [
      card('intro', 'Part4IntroComponent'),
      card(1, 'FiveYearEmploymentComponent'),
      card(2, 'EmploymentAbroadComponent'),
      card(3, 'UnemploymentComponent'),
      card(4, 'RetirementComponent'),
      card(5, 'FiveYearSchoolComponent'),
      card(6, 'SchoolAbroadComponent'),
    ]),
    part(5, 'Places lived', [
      card('intro', 'Part5IntroComponent'),
      card(1, 'MailingAddressComponent'),
      card(2, 'ResidentialAddressComponent'),
      card(3, 'CurrentAddressOutsideUsComponent'),
      card(6, 'IntendedUsAddressComponent'),
      card(4, 'FiveYearAddressComponent'),
      card(5, 'AddressAbroadComponent'),
    ]),
    part(11, 'Public charge', [card('intro', 'PublicChargeIntroComponent'), card(1, 'PublicCharge2022Component')]),
    part(6, 'Other history', [
      card('intro', 'Part6IntroComponent'),
      card(1, 'OrganizationComponent'),
      card(3, 'QuestionsIntroComponent'),
      card(4, 'QuestionList1Component'),
      card(5, 'QuestionList2Component'),
      card(6, 'QuestionList3Component'),
      card(8, 'QuestionList5Component'),
      card(9, 'QuestionList6Component'),
      card(10, 'QuestionList7Component'),
    ]),
    part(7, 'Authorizations', [
      card('intro', 'Part7IntroComponent'),
      card(1, 'WorkAuthComponent'),
      card(2, 'TravelAuthComponent'),
    ]),
    part(8, 'E-Notification', [card(1, 'ENotificationComponent')]),
    part(12, 'USCIS Filing Fee', [card(1, 'FilingFeePaymentComponent')]),
    part(9, '&starf; SUMMARY', [namelessCard(1, 'Step1SummaryComponent')], { isSummaryPage: true }),
  ],
);

const sponsorStep = step(
  'step/2',
  { title: 'Sponsor info' },
  { view: 'SponsorStep2IntroComponent', stepName: 'Sponsor Info' },
  [
    part(1, 'Personal info', [
      card(1, 'SponsorLegalNameComponent'),
      card(2, 'SponsorOtherNamesComponent'),
      card(3, 'SponsorBasicInfoComponent'),
      card(4, 'SponsorBiographicInfoComponent'),
    ]),
    part(2, 'Places lived', [
      card('intro', 'SponsorPart5IntroComponent'),
      card(1, 'SponsorMailingAddressComponent'),
      card(2, 'SponsorResidentialAddressComponent'),
      card(5, 'SponsorCountryOfDomicileComponent'),
      card(3, 'AddressTogetherComponent'),
      card(4, 'SponsorFiveYearAddressComponent'),
    ]),
    part(3, 'Financial support', [
      card('intro', 'SponsorPart6IntroComponent'),
      card(5, 'I864WaiverComponent'),
      card(1, 'HouseholdSizeComponent'),
      card(2, 'IncomeTestPrereqComponent'),
      card(3, 'IncomeTestComponent'),
      card(4, 'TaxReturnsComponent'),
    ]),
    part(4, 'Immigration info', [
      card('intro', 'SponsorPart2IntroComponent'),
      card(1, 'UsCitizenshipComponent'),
      card(2, 'GreenCardAppComponent'),
      card(3, 'PrevPetitionComponent'),
      card(4, 'SeparateRelativePetitionComponent'),
    ]),
    part(5, 'Family', [
      card('intro', 'SponsorPart3IntroComponent'),
      card(1, 'SponsorMotherComponent'),
      card(2, 'SponsorFatherComponent'),
      card(3, 'SponsorPrevMarriageComponent'),
    ]),
    part(6, 'Employment', [
      card('intro', 'SponsorPart4IntroComponent'),
      card(1, 'SponsorFiveYearEmploymentComponent'),
      card(2, 'AdditionalEmploymentQuestionsComponent'),
    ]),
    part(7, 'E-Notification', [card(1, 'SponsorENotificationComponent')]),
    part(8, '&starf; SUMMARY', [card(1, 'SponsorStep2SummaryComponent')], { isSummaryPage: true }),
  ],
);

const citizenInUsSteps = [
  step(
    'citizenInUS-step/3',
    { title: 'Collect documents', category: 'citizenInUS', isDocStep: true },
    { view: 'IntroStep3Component', stepName: 'Collect documents' },
    [
      docPart(4, 'Marriage documents', [card(1, 'MarriageDocumentsComponent')]),
      docPart(2, 'Proof of U.S. citizenship', [card(1, 'CitizenshipProofComponent')]),
      docPart(1, 'Passport-style photos', [card(1, 'PassportPhotosComponent')]),
      docPart(10, 'Identification Documents', [card(1, 'GovernmentIdComponent')]),
      docPart(5, 'Proof of bona fide marriage', [card(1, 'JointActivitiesComponent')]),
      docPart(3, 'Proof of immigration status', [card(1, 'ProofOfImmigrationStatusComponent')]),
      docPart(6, 'Proof of financial support', [card(1, 'ProofOfFinancialSupportComponent')]),
      docPart(7, 'Medical examination', [card(1, 'AdditionalDocumentsComponent')]),
      docPart(8, 'Birth certificate', [card(1, 'BirthCertComponent')]),
      docPart(11, 'Self-sufficiency statement', [card(1, 'SelfSufficiencyStatementComponent')]),
      docPart(12, 'AOS discretionary packet', [card(1, 'AosDiscretionaryPacketComponent')]),
    ],
  ),
  step(
    'citizenInUS-step/4',
    { title: 'Print forms', category: 'citizenInUS' },
    { view: 'IntroStep4Component', stepName: 'Print forms' },
    [
      docPart(1, 'Review and print', [card(1, 'PrintFormsComponent')]),
      docPart(2, 'Sign, date, etc.', [card(1, 'PrintSignDateComponent')]),
      part(3, 'Final check', [card(1, 'FinalCheckComponent')]),
    ],
  ),
  step(
    'citizenInUS-step/5',
    { title: 'Submit', category: 'citizenInUS', isSub1Step: true },
    { view: 'IntroStep5Component', stepName: 'Submit', partKeys: { isStep5Intro: true } },
    [
      docPart(1, 'USCIS filing fees', [card(1, 'ApplicationFeeComponent')]),
      docPart(2, 'Organize application', [card(1, 'OrganizeFilesComponent')]),
      docPart(3, 'Mail', [card(1, 'MailComponent')]),
      part(4, 'Next Steps', [
        card('intro', 'IntroNextStepComponent'),
        card(1, 'ApplicationTimelineComponent'),
        card(2, 'TrackStatusComponent'),
        card(3, 'GreenCardInterviewComponent'),
        card(4, 'AfterGreenCardGrantedComponent'),
      ]),
      part(5, 'Done!', [card(1, 'PwkSurveyComponent')]),
    ],
  ),
];

const onSubmission = (flag: Flag) => (path: number | 'intro', name: string) => card(path, name, { [flag]: true });

function submission1Step(category: Category, proofOfStatus: string): RouteRecord {
  const card1 = onSubmission('isOnSub1');
  return step(
    `${category}-step/3`,
    { title: 'Submission 1', category, isSub1Step: true },
    {
      view: 'IntroSubmissionComponent',
      stepName: 'Submission 1 (Immigrant Petition)',
      keys: { isOnSub1: true },
    },
    [
      docPart(1, 'Collect Documents', [
        card1('intro', 'IntroStep3Component'),
        card(3, 'MarriageDocumentsComponent'),
        card(2, proofOfStatus),
        card(1, 'PassportPhotosComponent'),
        card(4, 'JointActivitiesComponent'),
      ]),
      docPart(2, 'Print Forms', [
        card1('intro', 'IntroStep4Component'),
        card1(1, 'PrintFormsComponent'),
        card1(2, 'PrintSignDateComponent'),
        card1(3, 'FinalCheckComponent'),
      ]),
      docPart(3, 'Submit Application', [
        card1('intro', 'IntroStep5Component'),
        card1(1, 'ApplicationFeeComponent'),
        card1(2, 'OrganizeFilesComponent'),
        card1(3, 'MailComponent'),
      ]),
      docPart(4, "What's Next?", [
        card1('intro', 'IntroNextStepComponent'),
        card1(1, 'ApplicationTimelineComponent'),
        card1(2, 'TrackStatusComponent'),
        card1(3, 'ComeBackForSubmission2Component'),
      ]),
    ],
  );
}

function submission2Step(category: Category, purpose: string, parts: readonly RouteRecord[]): RouteRecord {
  return step(
    `${category}-step/4`,
    { title: 'Submission 2', category },
    { view: 'IntroSubmissionComponent', stepName: `Submission 2 (${purpose})`, keys: { isOnSub2: true } },
    parts,
  );
}

const card2 = onSubmission('isOnSub2');

function nextStepsStep(category: Category, entry: readonly RouteRecord[]): RouteRecord {
  return step(
    `${category}-step/5`,
    { title: 'Next Steps', category },
    { view: 'IntroNextStepComponent', stepName: 'Next Steps', keys: { isOnSub2: true } },
    [
      part(1, 'Timeline After Submission 2', [card2(1, 'ApplicationTimelineComponent')]),
      part(2, 'Track Application Status', [card2(1, 'TrackStatusComponent')]),
      part(3, '&#9755; Green Card Interview Prep', [card2(1, 'GreenCardInterviewComponent')]),
      ...entry,
      part(4, 'After Receiving Green Card', [card2(1, 'AfterGreenCardGrantedComponent')]),
      part(5, 'Done!', [card2(1, 'PwkSurveyComponent')]),
    ],
  );
}

const lprInUsSteps = [
  submission1Step('lprInUS', 'LprProofComponent'),
  submission2Step('lprInUS', 'Adjustment of Status', [
    part(1, 'Form I-130 Receipt', [card(1, 'I130ReceiptComponent')]),
    docPart(2, 'Collect Documents', [
      card2('intro', 'IntroStep3Component'),
      card(1, 'PassportPhotosSecondSubmission'),
      card(8, 'GovernmentIdComponent'),
      card(2, 'ProofOfImmigrationStatusComponent'),
      card(5, 'ProofOfFinancialSupportComponent'),
      card(6, 'AdditionalDocumentsComponent'),
      card(7, 'BirthCertComponent'),
      card(10, 'SelfSufficiencyStatementComponent'),
      card(11, 'AosDiscretionaryPacketComponent'),
    ]),
    docPart(3, 'Print Forms', [
      card2('intro', 'IntroStep4Component'),
      card2(1, 'PrintFormsComponent'),
      card2(2, 'PrintSignDateComponent'),
      card2(3, 'FinalCheckSubmission2Component'),
    ]),
    docPart(4, 'Submit Application', [
      card2('intro', 'IntroStep5Component'),
      card2(1, 'ApplicationFeeComponent'),
      card2(2, 'OrganizeFilesComponent'),
      card2(3, 'MailComponent'),
    ]),
  ]),
  nextStepsStep('lprInUS', []),
];

function abroadSteps(category: Category, proofOfStatus: string): RouteRecord[] {
  return [
    submission1Step(category, proofOfStatus),
    submission2Step(category, 'Immigrant Visa Application', [
      docPart(1, 'Collect Documents', [
        card2('intro', 'IntroStep3Component'),
        card(3, 'ProofOfFinancialSupportComponent'),
        card(1, 'NvcCivilDocumentsComponent'),
        card(2, 'NvcPoliceCertificatesComponent'),
      ]),
      docPart(2, 'Print I-864', [
        card2('intro', 'IntroStep4Component'),
        card2(1, 'PrintFormsComponent'),
        card2(2, 'PrintSignDateComponent'),
        card2(3, 'FinalCheckSubmission2Component'),
      ]),
      docPart(3, 'Submit Application', [card2('intro', 'IntroStep5Component')]),
    ]),
    nextStepsStep(category, [part(6, 'Enter the United States', [card2(1, 'EnterUsaComponent')])]),
  ];
}

/**
 * Every address of the main page, in the order in which the wizard walks them. Saved files hold positions in this
 * order: a card added, removed or moved shifts them.
 */
export const RouteTable: readonly RouteRecord[] = [
  { path: '', view: 'EntryComponent' },
  { path: 'debug', view: 'DebugPageComponent' },
  { path: 'screening', view: 'ScreeningComponent' },
  { path: 'overview', view: 'ProcessOverviewComponent' },
  { path: 'register', view: 'CreateAccountComponent' },
  applicantStep,
  sponsorStep,
  ...citizenInUsSteps,
  ...lprInUsSteps,
  ...abroadSteps('citizenAbroad', 'CitizenshipProofComponent'),
  ...abroadSteps('lprAbroad', 'LprProofComponent'),
  { path: '**', view: 'PageNotFoundComponent' },
];
