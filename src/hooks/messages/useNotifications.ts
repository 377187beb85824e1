import { useCallback, useEffect, useRef, useState } from 'react';
import { offerAppSettings } from '@/components/shell/offerAppSettings';
import { useToast } from '@/components/ui/toast';
import type { AppUser } from '@/domain/account/appUser';
import { i18n } from '@/i18n';
import { afterInteractions } from '@/platform/afterInteractions';
import { clock } from '@/platform/clock';
import { askForNotifications, readNotificationAccess } from '@/platform/pushNotifications';
import type { NotificationAccess } from '@/platform/pushNotificationTypes';
import { getCurrentPlatform, getOrCreateDeviceId } from '@/services/messages/deviceId';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { debugLog } from '@/store/shell/debug';
import { getPushToken } from './getPushToken';
import { useNotificationErrors } from './useNotificationErrors';

interface Options {
  /** Reads the permission by itself. */
  autoCheck?: boolean;
  deferUntilIdle?: boolean;
  deferMs?: number;
}

/** Whether this phone may notify its user, and the switch by which the service learns of it. */
export function useNotifications({ autoCheck = true, deferUntilIdle = false, deferMs = 0 }: Options = {}) {
  const [notificationPermission, setPermission] = useState<NotificationAccess | null>(null);
  const [isPermissionChecking, setIsChecking] = useState(false);
  const isUnderWay = useRef(false);
  const toast = useToast();
  const errors = useNotificationErrors(toast.showError);
  const hasUser = useAuthStore(({ user }) => !!user);
  const pushToken = useAuthStore(({ user }) => user?.pushToken);

  const checkPermissions = useCallback(async (): Promise<void> => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsChecking(true);
    try {
      setPermission(await readNotificationAccess());
    } catch {
      setPermission(useAuthStore.getState().user?.pushToken ? 'granted' : 'undetermined');
    }
    isUnderWay.current = false;
    setIsChecking(false);
  }, []);

  // A new token, also one from another device, and a sign-in may mean another answer.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!autoCheck) return;
    const check = () => void checkPermissions();
    if (deferUntilIdle) return afterInteractions(check, deferMs);
    const timer = clock.setTimeout(check, deferMs);
    return () => clock.clearTimeout(timer);
  }, [autoCheck, deferUntilIdle, deferMs, checkPermissions, pushToken, hasUser]);

  /** Whether the service has this phone's token now. Whatever goes wrong, the user is told here. */
  const registerForPushNotifications = async (): Promise<boolean> => {
    const platform = getCurrentPlatform();
    try {
      const known = await readNotificationAccess();
      const access = known === 'granted' ? known : await askForNotifications();
      if (access !== 'granted') {
        tellPermissionNeeded();
        setPermission(access);
        debugLog('Notifications', 'Permission not granted', { stage: 'permission', access, platform });
        return false;
      }
      const token = await getPushToken(toast, errors);
      if (!token) return false;
      const deviceId = await getOrCreateDeviceId();
      try {
        const device = { pushTokenPlatform: platform, pushTokenDeviceId: deviceId };
        mergeTokens(await updateUserProfile({ pushToken: token, ...device }));
      } catch (error) {
        errors.showDetailedError(
          i18n.t('notifications.save_failed'),
          error,
          i18n.t('notifications.save_failed_message'),
        );
        errors.logNotificationDebugError('Saving the token', error, { platform, deviceId });
        return false;
      }
      setPermission('granted');
      return true;
    } catch (error) {
      errors.showDetailedError(
        i18n.t('notifications.register_failed'),
        error,
        i18n.t('notifications.register_failed_message'),
      );
      errors.logNotificationDebugError('Registration', error, { platform });
      return false;
    }
  };

  const disableNotifications = async (): Promise<boolean> => {
    try {
      mergeTokens(await updateUserProfile({ pushToken: null }));
      return true;
    } catch (error) {
      errors.showDetailedError(
        i18n.t('notifications.operation_failed'),
        error,
        i18n.t('notifications.disable_failed_message'),
      );
      errors.logNotificationDebugError('Switching off', error, { platform: getCurrentPlatform() });
      return false;
    }
  };

  return {
    notificationPermission,
    isPermissionChecking,
    checkPermissions,
    registerForPushNotifications,
    disableNotifications,
  };
}

const tellPermissionNeeded = () =>
  offerAppSettings(i18n.t('notifications.permission_title'), i18n.t('notifications.permission_message'));

/** Other fields may have changed since the request went out. */
function mergeTokens(profile: Pick<AppUser, 'pushToken' | 'pushTokens'> | null): void {
  const { user, setUser } = useAuthStore.getState();
  if (!user) return;
  const { pushToken, pushTokens } = profile ?? {};
  setUser({ ...user, pushToken: pushToken ?? user.pushToken, pushTokens: pushTokens ?? user.pushTokens });
}
