import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { config } from '@/platform/config';
import { useUpdateStore } from '@/store/shell/update';

/** Looks for a newer release at once and says what came of it. */
export function useUpdateCheck() {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const isChecking = useUpdateStore((state) => state.isChecking);

  const checkForUpdate = async () => {
    if (isChecking) return;
    try {
      const release = await useUpdateStore.getState().checkForUpdate(true);
      const version = release?.latestVersion ?? config.appVersion;
      if (release?.hasUpdate) {
        showSuccess(t('updates.check_update_found'), t('updates.check_update_found_desc', { version }));
      } else {
        const { buildNumber } = config;
        showSuccess(
          t('updates.check_update_latest'),
          t('updates.check_update_latest_desc', { version, buildNumber }),
        );
      }
    } catch {
      // The reason has words for programmers only, such as "Failed to fetch".
      showError(t('updates.check_update_failed'), t('updates.check_update_failed_desc'));
    }
  };
  return { isChecking, checkForUpdate };
}
