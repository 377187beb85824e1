import { type Device, granted } from '../device';

interface Reminder {
  identifier: string;
  content: object;
  trigger: object | null;
}

/** What the phone tells its user: the number on the app's icon, reminders, and their channels. */
export const notifications = (device: Device) => {
  let badge = 0;
  const reminders = new Map<string, Reminder>();
  const channels = new Map<string, object>();
  const categories = new Map<string, object>();
  return {
    ExpoBadgeModule: {
      getBadgeCountAsync: async () => badge,
      setBadgeCountAsync: async (count: number) => {
        badge = count;
        return true;
      },
    },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoNotificationScheduler: {
      scheduleNotificationAsync: async (identifier: string, content: object, trigger: object | null) => {
        reminders.set(identifier, { identifier, content, trigger });
        return identifier;
      },
      getAllScheduledNotificationsAsync: async () => [...reminders.values()],
      cancelScheduledNotificationAsync: async (identifier: string) => void reminders.delete(identifier),
      cancelAllScheduledNotificationsAsync: async () => reminders.clear(),
    },
    ExpoNotificationPresenter: {
      getPresentedNotificationsAsync: async () => [],
      dismissNotificationAsync: async () => {},
      dismissAllNotificationsAsync: async () => {},
    },
    ExpoNotificationChannelManager: {
      getNotificationChannelAsync: async (id: string) => channels.get(id) ?? null,
      getNotificationChannelsAsync: async () => [...channels.values()],
      setNotificationChannelAsync: async (id: string, channel: object) => {
        channels.set(id, { id, ...channel });
        return { id, ...channel };
      },
      deleteNotificationChannelAsync: async (id: string) => void channels.delete(id),
    },
    ExpoNotificationCategoriesModule: {
      getNotificationCategoriesAsync: async () => [...categories.values()],
      setNotificationCategoryAsync: async (identifier: string, actions: object[]) => {
        categories.set(identifier, { identifier, actions });
        return { identifier, actions };
      },
      deleteNotificationCategoryAsync: async (identifier: string) => categories.delete(identifier),
    },
    /** Reports `onDidReceiveNotificationResponse` when the user taps one. */
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => device.tappedNotification,
      clearLastNotificationResponse: () => {
        device.tappedNotification = null;
      },
    },
    /** Asks `onHandleNotification` how to show what comes while the app is in front. */
    ExpoNotificationsHandlerModule: { handleNotificationAsync: async (_id: string, _behavior: object) => {} },
    ExpoPushTokenManager: {
      getDevicePushTokenAsync: async () => 'push-token',
      unregisterForNotificationsAsync: async () => {},
    },
    NotificationsServerRegistrationModule: {
      getInstallationIdAsync: async () => 'installation',
      getRegistrationInfoAsync: async () => null,
      setRegistrationInfoAsync: async () => {},
    },
    // The notifications' library looks for all of these at once.
    ExpoBackgroundNotificationTasksModule: {},
    ExpoNotificationChannelGroupManager: {},
    ExpoTopicSubscriptionModule: {},
  };
};
