import { useEffect, useState } from 'react';
import type { PushNotificationData } from '@/domain/messages/notificationRoute';
import { runPart } from '@/platform/runPart';
import { onOtherUser } from '@/services/auth/signOutWipe';

/** Hears of notifications for the whole app. What a tap is about opens once the user is where they belong. */
export function useNotificationTaps(isUserInPlace: boolean): void {
  const [tapped, setTapped] = useState<PushNotificationData | null>(null);
  useEffect(
    () =>
      runPart('Notifications', async () => {
        const { followNotifications } = await import('@/services/messages/followNotifications');
        return () => followNotifications(setTapped);
      }),
    [],
  );
  // A tap waits for its user, who may have to sign in first, and not for anybody else.
  useEffect(() => onOtherUser(() => setTapped(null)), []);
  useEffect(() => {
    if (!tapped || !isUserInPlace) return;
    setTapped(null);
    void import('@/services/messages/openNotification').then(({ openNotification }) =>
      openNotification(tapped),
    );
  }, [tapped, isUserInPlace]);
}
