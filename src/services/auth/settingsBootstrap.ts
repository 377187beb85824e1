import type { SyncedSettings } from '@/domain/account/appUser';
import type { FocusSettings } from '@/domain/settings/appSettings';
import { useSettingsStore } from '@/store/shell/settings';

/** The settings store takes them once per sign-in; from then on the device's own settings count. */
export const initializeSettingsFromUser = (values: SyncedSettings): void => initialize(values);

export const initializeFocusSettingsFromServer = (values: Partial<FocusSettings>): void => initialize(values);

function initialize(values: object): void {
  const carried = Object.entries(values).filter(([, value]) => value !== undefined);
  if (carried.length > 0) useSettingsStore.getState().initializeFromServer(Object.fromEntries(carried));
}
