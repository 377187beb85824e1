import { dismissNotifications } from '@/platform/presentedNotifications';

/** What the phone has told its user stays in its list, where anybody could read it: it goes when they leave. */
export function clearNotificationsAtEnd(): () => void {
  return () => {
    dismissNotifications(() => true).catch((error: unknown) =>
      console.warn('[Notifications] Not cleared:', error),
    );
  };
}
