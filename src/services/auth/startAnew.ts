import { clock } from '@/platform/clock';
import { otaUpdates } from '@/platform/otaUpdates';
import { closeStorage } from '@/platform/storage';
import { useAuthStore } from '@/store/account/auth';

/** By then the tab that changed the session has cleared the device. */
const OTHER_TAB_READY_MS = 1000;

/**
 * In another tab of the browser somebody signed in or out. What this one holds in memory belongs to the user before:
 * none of it may be stored or sent any more. What waits for this waits until the page is gone.
 */
export function startAnew(): Promise<never> {
  useAuthStore.setState({ user: null, isInitializing: true });
  closeStorage();
  clock.setTimeout(() => void otaUpdates.restart(), OTHER_TAB_READY_MS);
  return new Promise(() => {});
}
