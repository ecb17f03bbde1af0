import { eNotificationLines } from '../both-spouses';
import type { ApplicantPart } from '../summary-data';

export const eNotification: ApplicantPart = (card, { alien }) => ({
  title: 'E-Notification',
  shortTitle: 'E-Notification',
  anchor: 'e-notification',
  cards: [
    card('ENotificationComponent', 'e-notification-sc', 'E-notification', (answers) =>
      eNotificationLines(alien.firstName, answers),
    ),
  ],
});
