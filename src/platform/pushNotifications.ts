import { requireOptionalNativeModule } from 'expo';
import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getExpoPushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationBehavior,
  type NotificationContent,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import type { NotificationAccess, NotificationData, Presentation } from './pushNotificationTypes';

/** Whether the app's pushes reach this kind of device at all. */
export const canBeNotified: boolean = true;

export async function readNotificationAccess(): Promise<NotificationAccess> {
  return accessOf(await getPermissionsAsync());
}

export async function askForNotifications(): Promise<NotificationAccess> {
  // Android asks nobody as long as there is nothing to be silenced.
  await setNotificationChannelAsync('default', { name: 'Corvanta', importance: AndroidImportance.HIGH });
  return accessOf(await requestPermissionsAsync());
}

/** The name under which the push service knows this device. */
export const getProjectPushToken = async (projectId: string): Promise<string> =>
  (await getExpoPushTokenAsync({ projectId })).data;

/** The name under which Android's own service knows it. */
export const getNativePushToken = async (): Promise<string> => String((await getDevicePushTokenAsync()).data);

/** Hears of each notification that reaches the running app. */
export function onNotification(listener: (data: NotificationData) => void): () => void {
  const subscription = addNotificationReceivedListener(({ request }) => listener(request.content.data ?? {}));
  return () => subscription.remove();
}

export function onNotificationTap(listener: (data: NotificationData) => void): () => void {
  const subscription = addNotificationResponseReceivedListener(({ notification }) => {
    clearLastNotificationResponse();
    const { data } = notification.request.content;
    if (data) listener(data);
  });
  return () => subscription.remove();
}

/** The notification whose tap has started the app, once. */
export function takeStartingTap(): NotificationData | null {
  const response = getLastNotificationResponse();
  if (response) clearLastNotificationResponse();
  return response?.notification.request.content.data ?? null;
}

interface PresentationModule {
  addListener(
    event: 'onHandleNotification',
    listener: (asked: { id: string; notification: { request: { content: NotificationContent } } }) => void,
  ): unknown;
  handleNotificationAsync(id: string, behavior: NotificationBehavior): Promise<void>;
}

/**
 * Decides how what comes while the app is in front is shown. It is said at every start, so it does without the
 * notifications' library, which costs time.
 */
export function presentNotificationsBy(decide: (data: NotificationData) => Promise<Presentation>): void {
  const module = requireOptionalNativeModule<PresentationModule>('ExpoNotificationsHandlerModule');
  module?.addListener('onHandleNotification', async ({ id, notification }) => {
    const { isShown, isListed } = await decide(dataOf(notification.request.content));
    const behavior = { shouldShowBanner: isShown, shouldPlaySound: isShown, shouldSetBadge: isShown };
    await module.handleNotificationAsync(id, { ...behavior, shouldShowList: isListed });
  });
}

/** Android hands over a push's data as text. */
function dataOf({ data, dataString }: NotificationContent & { dataString?: string }): NotificationData {
  try {
    return (typeof dataString === 'string' ? JSON.parse(dataString) : data) ?? {};
  } catch {
    return {};
  }
}

const accessOf = ({
  granted,
  canAskAgain,
}: {
  granted: boolean;
  canAskAgain: boolean;
}): NotificationAccess => {
  if (granted) return 'granted';
  return canAskAgain ? 'undetermined' : 'denied';
};
