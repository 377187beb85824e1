import type { ToastCalls } from '@/components/ui/toast';
import { i18n } from '@/i18n';
import { config } from '@/platform/config';
import { getNativePushToken, getProjectPushToken } from '@/platform/pushNotifications';
import { getCurrentPlatform } from '@/services/messages/deviceId';
import { debugLog } from '@/store/shell/debug';
import type { useNotificationErrors } from './useNotificationErrors';

/** The name under which pushes reach this phone; without one the user has been told why. */
export async function getPushToken(
  { showError, showWarning }: Pick<ToastCalls, 'showError' | 'showWarning'>,
  { showDetailedError, logNotificationDebugError }: ReturnType<typeof useNotificationErrors>,
): Promise<string | null> {
  const platform = getCurrentPlatform();
  const fail = (stage: string, error: unknown) => {
    const [title, fallback] = [
      'notifications.token_error_title',
      'notifications.token_error_message',
    ] as const;
    showDetailedError(i18n.t(title), error, i18n.t(fallback));
    logNotificationDebugError(stage, error, { platform });
    return null;
  };

  if (!config.pushProjectId) {
    showError(i18n.t('notifications.config_error'), i18n.t('notifications.missing_project_id'));
    debugLog('Notifications', 'Push token configuration missing', { reason: 'missing_project_id', platform });
    return null;
  }
  try {
    return await getProjectPushToken(config.pushProjectId);
  } catch (error) {
    // The push service has no keys for this build; Android's own name for the phone does for trying things out.
    if (!(error instanceof Error && error.message.includes('Firebase'))) return fail('Push token', error);
  }
  try {
    const token = await getNativePushToken();
    debugLog('Notifications', 'Using device push token fallback', { platform });
    showWarning(i18n.t('notifications.dev_mode_title'), i18n.t('notifications.dev_mode_message'));
    return token;
  } catch (error) {
    return fail('Native push token', error);
  }
}
