import { useCallback, useEffect, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { PushDevice } from '@/domain/account/appUser';
import { useNotifications } from '@/hooks/messages/useNotifications';
import { refreshUser } from '@/services/auth/refreshUser';
import { failureText } from '@/services/failureText';
import { getCurrentPlatform, getOrCreateDeviceId } from '@/services/messages/deviceId';
import { deletePushToken, getPushTokens, toggleDeviceNotification } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';

/** The devices that get the user's reminders. A switch shows what the service said last, never what it was asked for. */
export function usePushDevices() {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const { registerForPushNotifications } = useNotifications();
  const [devices, setDevices] = useState<PushDevice[] | null>(null);
  const [ownId, setOwnId] = useState<string | null>(null);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [busyToken, setBusyToken] = useState<string | null>(null);
  const [isEnabling, setIsEnabling] = useState(false);
  const questions = useRef(0);

  const reload = useCallback(async () => {
    const question = ++questions.current;
    setOwnId(await getOrCreateDeviceId());
    const answer = await getPushTokens();
    if (question === questions.current) setDevices(answer);
  }, []);
  /** Without an answer the devices stand as the user's record has them. */
  const load = useCallback(
    () =>
      reload().catch((error: unknown) => {
        console.warn('Failed to load data:', error);
        setDevices((last) => last ?? useAuthStore.getState().user?.pushTokens ?? []);
      }),
    [reload],
  );
  useEffect(() => void load(), [load]);

  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  const handleToggleDevice = async (device: PushDevice) => {
    const { token, deviceId, disabled } = device;
    const target = deviceId ? { deviceId } : { pushToken: token };
    setBusyToken(token);
    try {
      await (disabled ? toggleDeviceNotification(target) : deletePushToken(target));
      void refreshUser();
      await reload();
      showSuccess(t(disabled ? 'smart_reminders.toggle_success' : 'common.delete'));
    } catch (error) {
      console.warn('Toggle device notification failed:', error);
      showError(t('smart_reminders.toggle_failed'), failureText(error) || undefined);
    }
    setBusyToken(null);
  };

  const handleAddCurrentDevice = async () => {
    setIsEnabling(true);
    if (await registerForPushNotifications()) await load();
    setIsEnabling(false);
  };

  const own = devices?.find(
    ({ platform, deviceId }) => platform === getCurrentPlatform() && !!deviceId && deviceId === ownId,
  );
  return {
    isLoading: devices === null,
    own,
    others: devices?.filter((device) => device !== own) ?? [],
    isRefreshing,
    refresh,
    busyToken,
    handleToggleDevice,
    isEnabling,
    handleAddCurrentDevice,
  };
}
