import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';
import { useUpdateStore } from '@/store/shell/update';

const CHECK_AFTER_MS = 300_000;

/** Looks for a newer release some minutes after the start, and says when to tell the user of it. */
export function useAppUpdatePrompt() {
  const [showAppUpdateDialog, setShowAppUpdateDialog] = useState(false);
  const updateInfo = useUpdateStore((state) => state.updateInfo);

  useEffect(() => {
    const timer = clock.setTimeout(
      () => void useUpdateStore.getState().checkForUpdate(false),
      CHECK_AFTER_MS,
    );
    return () => clock.clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!updateInfo?.hasUpdate || showAppUpdateDialog) return;
    let wanted = true;
    useUpdateStore
      .getState()
      .shouldShowUpdatePrompt()
      .catch(() => true)
      .then((show) => wanted && show && setShowAppUpdateDialog(true));
    return () => {
      wanted = false;
    };
  }, [updateInfo, showAppUpdateDialog]);

  return { showAppUpdateDialog, setShowAppUpdateDialog };
}
