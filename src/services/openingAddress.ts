import { safeIncomingPath } from '@/domain/shell/incomingLinks';
import { type LaunchTab, withoutGroups } from '@/domain/shell/launchTab';
import { usersPlace } from '@/domain/shell/usersPlace';
import { isOwnAddress } from '@/platform/ownAddress';
import { keyValueStore } from '@/platform/storage';

const OPENS_WITH = 'opens_with';

/** The phone's menu and the bare address of a browser name no screen, and no tab leads to the home screen. */
const NAMES_NO_SCREEN = /^([\w.+-]+:\/\/)?\/?(home\/?)?$/;
const START = { path: '/', segments: [] };

/** Where a start leads: by a link to its screen, else straight to the tab that the user's last run has noted. */
export function openingAddress(link: string): string {
  const address = safeIncomingPath(link, isOwnAddress());
  const tab = NAMES_NO_SCREEN.test(address) && keyValueStore.getString(OPENS_WITH);
  const place = tab && usersPlace('signedIn', tab, START);
  return place ? withoutGroups(place) : address;
}

/** Whether the last run has left somebody who can use the tabs. */
export const expectsUser = (): boolean => !!keyValueStore.getString(OPENS_WITH);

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
