import { useEffect, useState } from 'react';
import { isAppActive, onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { otaUpdates } from '@/platform/otaUpdates';

const FIRST_CHECK_MS = 300_000;
const CHECK_EVERY_MS = 600_000;
const CHECK_GAP_MS = 30_000;
const FOREGROUND_WAIT_MS = 1500;
const RELOAD_DELAY_MS = 300;

/** Fetches newer code of the app in the background, and says when some waits for the next start. */
export function useOtaUpdates() {
  const [showUpdateDialog, setShowUpdateDialog] = useState(false);

  useEffect(() => {
    let lastCheck = Number.NEGATIVE_INFINITY;
    const check = async () => {
      const now = clock.now();
      if (!otaUpdates.isEnabled() || Math.abs(now - lastCheck) < CHECK_GAP_MS) return;
      lastCheck = now;
      if (await fetchUpdate()) setShowUpdateDialog(true);
    };
    const first = clock.setTimeout(check, FIRST_CHECK_MS);
    const repeated = clock.setInterval(check, CHECK_EVERY_MS);
    const stopListening = onAppActive(check);
    return () => {
      clock.clearTimeout(first);
      clock.clearInterval(repeated);
      stopListening();
    };
  }, []);

  const safeReloadAsync = async () => {
    if (!(await reload())) setShowUpdateDialog(true);
  };
  return { safeReloadAsync, setShowUpdateDialog, showUpdateDialog };
}

/** True once a download has brought code that is new to this device. */
async function fetchUpdate(): Promise<boolean> {
  try {
    if (!(await otaUpdates.isAvailable())) return false;
  } catch (error) {
    console.warn('[Updates] Check failed:', error);
    return false;
  }
  try {
    return await otaUpdates.download();
  } catch (error) {
    console.warn('[Updates] Download update failed:', error);
    return false;
  }
}

let isReloading = false;

/** Starts the app's code anew, on the downloaded update; false when that failed. */
async function reload(): Promise<boolean> {
  if (isReloading) return true;
  isReloading = true;
  try {
    await appInForeground();
    await new Promise<void>((resolve) => clock.setTimeout(resolve, RELOAD_DELAY_MS));
    await otaUpdates.restart();
    return true;
  } catch (error) {
    console.warn('[Updates] Reload failed:', error);
    return false;
  } finally {
    isReloading = false;
  }
}

function appInForeground(): Promise<void> {
  if (isAppActive()) return Promise.resolve();
  return new Promise((resolve) => {
    const done = () => {
      stopListening();
      clock.clearTimeout(timer);
      resolve();
    };
    const stopListening = onAppActive(done);
    const timer = clock.setTimeout(done, FOREGROUND_WAIT_MS);
  });
}
