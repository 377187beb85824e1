import { useAppUpdatePrompt } from '@/hooks/shell/useAppUpdatePrompt';
import { useOtaUpdates } from '@/hooks/shell/useOtaUpdates';
import { lazyPart } from '@/platform/lazyPart';
import { useUpdateStore } from '@/store/shell/update';
import { useLocalization } from './LocalizationProvider';
import { OnceOpened } from './OnceOpened';

const UpdateDialogs = lazyPart(async () => (await import('./UpdateDialogs')).UpdateDialogs);

/** Looks for newer code and newer releases for as long as the app lives, and tells of them over any screen. */
export function AppUpdates() {
  const { t, locale } = useLocalization();
  const { showUpdateDialog, setShowUpdateDialog } = useOtaUpdates();
  const { showAppUpdateDialog, setShowAppUpdateDialog } = useAppUpdatePrompt();
  const updateInfo = useUpdateStore((state) => state.updateInfo);
  const dismissUpdateForToday = useUpdateStore((state) => state.dismissUpdateForToday);
  return (
    <OnceOpened isOpen={showUpdateDialog || showAppUpdateDialog}>
      <UpdateDialogs
        t={t}
        locale={locale}
        showUpdateDialog={showUpdateDialog}
        setShowUpdateDialog={setShowUpdateDialog}
        showAppUpdateDialog={showAppUpdateDialog}
        setShowAppUpdateDialog={setShowAppUpdateDialog}
        updateInfo={updateInfo}
        dismissUpdateForToday={dismissUpdateForToday}
      />
    </OnceOpened>
  );
}
