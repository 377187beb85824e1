import { useEffect, useState } from 'react';
import type { PushNotificationData } from '@/domain/messages/notificationRoute';
import { runPart } from '@/platform/runPart';

/** Hears of notifications for the whole app. What a tap is about opens once the user is where they belong. */
export function useNotificationTaps(isUserInPlace: boolean): void {
  const [tapped, setTapped] = useState<PushNotificationData | null>(null);
  useEffect(
    () =>
      runPart('Notifications', async () => {
        const { followNotifications } = await import('@/services/notifications/followNotifications');
        return () => followNotifications(setTapped);
      }),
    [],
  );
  useEffect(() => {
    if (!tapped || !isUserInPlace) return;
    setTapped(null);
    void import('@/services/notifications/openNotification').then(({ openNotification }) =>
      openNotification(tapped),
    );
  }, [tapped, isUserInPlace]);
}
