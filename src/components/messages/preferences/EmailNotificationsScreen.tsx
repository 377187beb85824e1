/*
 * Fills the shared list of notification switches with those for mail. The rows, the saving and the
 * error messages all belong to NotificationPrefList.
 */
import { type NotificationPrefItem, NotificationPrefList } from './NotificationPrefList';

/** Which mails the user gets. */
export function EmailNotificationsScreen() {
  return <NotificationPrefList prefs={MAILS} descriptionKey="email_notifications.description" />;
}

/**
 * Drawn in this order. The key names the switch in the user's record, the i18nKey its texts; the
 * two are not derived from each other.
 */
const MAILS: readonly NotificationPrefItem[] = [
  { key: 'dailyReportEmailEnabled', icon: 'book-outline', i18nKey: 'daily_report' },
  { key: 'habitInactivityEmailEnabled', icon: 'refresh-outline', i18nKey: 'habit_inactivity' },
  { key: 'subscriptionReportEmailEnabled', icon: 'bar-chart-outline', i18nKey: 'subscription_report' },
  { key: 'renewalReminderEmailEnabled', icon: 'card-outline', i18nKey: 'renewal_reminder' },
  { key: 'productUpdateEmailEnabled', icon: 'rocket-outline', i18nKey: 'product_update' },
  { key: 'blogDigestEmailEnabled', icon: 'newspaper-outline', i18nKey: 'blog_digest' },
];
