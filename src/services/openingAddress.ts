import { safeIncomingPath } from '@/domain/shell/incomingLinks';
import { getLaunchTabHref, type LaunchTab, withoutGroups } from '@/domain/shell/launchTab';
import { keyValueStore } from '@/platform/storage';

const OPENS_WITH = 'opens_with';

/** The phone's menu and the bare address of a browser name no screen. */
const NAMES_NO_SCREEN = /^([\w.+-]+:\/\/)?\/?$/;

/** Where a start leads: by a link to its screen, else straight to the tab that the user's last run has noted. */
export function openingAddress(link: string): string {
  const address = safeIncomingPath(link);
  const tab = NAMES_NO_SCREEN.test(address) && keyValueStore.getString(OPENS_WITH);
  return tab ? withoutGroups(getLaunchTabHref(tab)) : address;
}

/** Notes it for the next start; null while nobody can use the tabs. */
export function noteLaunchTab(tab: LaunchTab | null): void {
  if (tab === (keyValueStore.getString(OPENS_WITH) ?? null)) return;
  try {
    if (tab) keyValueStore.set(OPENS_WITH, tab);
    else keyValueStore.delete(OPENS_WITH);
  } catch (error) {
    // A browser's store may be full. The next start then finds the tab on its way.
    console.warn('[App] Launch tab not noted:', error);
  }
}
