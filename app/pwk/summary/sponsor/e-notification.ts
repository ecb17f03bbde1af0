import { eNotificationLines } from '../both-spouses';
import type { SponsorPart } from '../summary-data';

export const eNotification: SponsorPart = (card, { sponsor }) => ({
  title: 'E-Notification',
  shortTitle: 'E-Notification',
  anchor: 'e-notification',
  cards: [
    card('SponsorENotificationComponent', 'e-notification-sc', 'E-notification', (answers) =>
      eNotificationLines(sponsor.firstName, answers),
    ),
  ],
});
