import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';
import { useAuthStore } from '@/store/account/auth';
import { usersWork } from '@/sync/usersWork';

/** The form's own toast stands first. */
const AFTER_TOAST_MS = 4200;
const TOLD = 'feature_tip_dismissed_reminders_in_chat';

/**
 * Says once where reminders come, as long as none of the user's devices gets them. To be called when a form was saved that
 * sets one.
 */
export function useReminderHint(): () => void {
  const { t } = useLocalization();
  const { showInfo } = useToast();
  return () => {
    const isStillThere = usersWork();
    clock.setTimeout(async () => {
      const isTold = await appStorage.getItem(TOLD).catch(() => 'unknown');
      if (isTold || useAuthStore.getState().user?.pushToken || !isStillThere()) return;
      appStorage.setItem(TOLD, 'true').catch(() => undefined);
      const place = { settings: t('profile.menu_settings'), devices: t('profile.menu_notifications') };
      showInfo(t('smart_reminders.in_chat'), t('smart_reminders.in_chat_desc', place));
    }, AFTER_TOAST_MS);
  };
}
