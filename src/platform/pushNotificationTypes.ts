/** "denied": the system doesn't ask any more; only its settings can allow it. */
export type NotificationAccess = 'granted' | 'undetermined' | 'denied';

/** What the service sends along. */
export type NotificationData = Record<string, unknown>;

export interface Presentation {
  /** With a banner, a sound and the number on the icon. */
  isShown: boolean;
  /** In the phone's list of notifications. */
  isListed: boolean;
}
