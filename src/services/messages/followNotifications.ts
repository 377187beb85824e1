import type { PushNotificationData } from '@/domain/messages/notificationRoute';
import { onNotification, onNotificationTap, takeStartingTap } from '@/platform/pushNotifications';
import { takeInNotification } from './takeInNotification';

type OnTap = (data: PushNotificationData) => void;

/** Hears of what comes and of what the user taps, also of the tap that has started the app. */
export function followNotifications(onTap: OnTap): () => void {
  const stopHearing = onNotification(takeInNotification);
  const stopTaps = onNotificationTap(onTap);
  const starting = takeStartingTap();
  if (starting) onTap(starting);
  return () => {
    stopHearing();
    stopTaps();
  };
}
