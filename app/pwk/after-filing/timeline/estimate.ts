import type { DateType } from './timeline-table';

/** The document `proctimes.json`: by field office, from which day the cases were that it worked on, and when it said so. */
export interface ProcessingTimes {
  readonly value?: Partial<Record<string, OfficeTimes>>;
}
interface OfficeTimes {
  readonly processedDateOnWeb: string;
  readonly updateDateOnWeb: string;
}

export type EstimatedDates = Partial<Record<DateType, string>>;

const dayInMilSec = 86_400_000;
const weekInMilSec = 7 * dayInMilSec;
const monthInMilSec = 30 * dayInMilSec;

const waitForReceipt = 3 * weekInMilSec;
const waitForBioAptNotice = 4 * weekInMilSec;
const waitForBioApt = 6 * weekInMilSec;
const waitForEad = 90 * dayInMilSec;
const waitUpToReadyForInterview = 3 * monthInMilSec;
const waitForSendingOutInterviewNotice = 15 * dayInMilSec;
const waitForInterviewAfterScheduling = 2 * monthInMilSec;
const waitForMailingCardAfterInterview = 2 * monthInMilSec;

/** None at all for an unknown office or an unreadable date. */
export function calculateDates(applicationDate: Date | string, office: OfficeTimes | undefined): EstimatedDates {
  const filed = new Date(applicationDate).getTime();
  const backlog = Date.parse(office?.updateDateOnWeb ?? '') - Date.parse(office?.processedDateOnWeb ?? '');
  if (Number.isNaN(filed + backlog)) return {};
  const interviewNotice = filed + Math.max(waitUpToReadyForInterview, backlog) + waitForSendingOutInterviewNotice;
  const interview = interviewNotice + waitForInterviewAfterScheduling;
  return {
    receiptDate: formatDate(filed + waitForReceipt),
    bioAptNoticeDate: formatDate(filed + waitForBioAptNotice),
    bioAptDate: formatDate(filed + waitForBioApt),
    eadDate: formatDate(filed + waitForEad),
    interviewNoticeDate: formatDate(interviewNotice),
    interviewDate: formatDate(interview),
    greenCardReceiveDate: formatDate(interview + waitForMailingCardAfterInterview),
  };
}

function formatDate(date: number): string {
  return new Date(date).toLocaleDateString('en-US', {
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    timeZone: 'UTC',
  });
}
