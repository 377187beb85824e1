import type { NotificationAccess, NotificationData } from './pushNotificationTypes';

/** A browser gets no pushes of the app. */
export const canBeNotified: boolean = false;

export const readNotificationAccess = async (): Promise<NotificationAccess> => 'denied';
export const askForNotifications = readNotificationAccess;

export const getProjectPushToken = async (): Promise<string> => {
  throw new Error('A browser has no push token');
};
export const getNativePushToken = getProjectPushToken;

export const onNotification = () => () => {};
export const onNotificationTap = onNotification;
export const takeStartingTap = (): NotificationData | null => null;
export function presentNotificationsBy(): void {}
