import { dismissNotificationAsync, getPresentedNotificationsAsync } from 'expo-notifications';

/** Takes notifications out of the phone's list by the data that they carry. */
export async function dismissNotifications(
  isMeant: (data: Record<string, unknown>) => boolean,
): Promise<void> {
  const presented = await getPresentedNotificationsAsync();
  const meant = presented.filter(({ request }) => isMeant(request.content.data ?? {}));
  await Promise.all(meant.map(({ request }) => dismissNotificationAsync(request.identifier)));
}
