/*
 * Fills the same shared list with the switches for push reports, under a description of their own.
 */
import { type NotificationPrefItem, NotificationPrefList } from './NotificationPrefList';

/** What comes into the chat, with a push. */
export function InAppNotificationsScreen() {
  return <NotificationPrefList prefs={REPORTS} descriptionKey="email_notifications.in_app_description" />;
}

/**
 * The text names end in _push, which keeps them apart from the mail texts for the same reports.
 */
const REPORTS: readonly NotificationPrefItem[] = [
  { key: 'dailyReportPushEnabled', icon: 'book-outline', i18nKey: 'daily_report_push' },
  { key: 'subscriptionReportPushEnabled', icon: 'bar-chart-outline', i18nKey: 'subscription_report_push' },
  { key: 'renewalReminderPushEnabled', icon: 'card-outline', i18nKey: 'renewal_reminder_push' },
];
