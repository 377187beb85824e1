import { create } from 'zustand';
import { readRelease, type UpdateInfo } from '@/domain/shell/appRelease';
import { clock } from '@/platform/clock';
import { config } from '@/platform/config';
import { appStorage } from '@/platform/storage';

export { compareSemver, type UpdateInfo } from '@/domain/shell/appRelease';

interface UpdateState {
  updateInfo: UpdateInfo | null;
  isChecking: boolean;
  /** ISO time of the last check that succeeded. */
  lastCheckTime: string | null;
  lastDismissDate: string | null;
  error: string | null;

  /** Reads the release manifest, once a day unless `force` is set; only a forced check rejects. */
  checkForUpdate(force?: boolean): Promise<UpdateInfo | null>;
  shouldCheckToday(): Promise<boolean>;
  shouldShowUpdatePrompt(): Promise<boolean>;
  dismissUpdateForToday(): Promise<void>;
  setUpdateInfo(updateInfo: UpdateInfo | null): void;
  setIsChecking(isChecking: boolean): void;
  setError(error: string | null): void;
  clearUpdateInfo(): void;
}

const CHECKED_KEY = 'lastUpdateCheck';
const DISMISSED_KEY = 'lastUpdateDismissed';

/** Newer releases of the app; in memory only, but for the days of the last check and the last "later". */
export const useUpdateStore = create<UpdateState>()((set, get) => ({
  updateInfo: null,
  isChecking: false,
  lastCheckTime: null,
  lastDismissDate: null,
  error: null,

  async checkForUpdate(force = false) {
    if (get().isChecking || (!force && !(await get().shouldCheckToday()))) return get().updateInfo;
    if (get().isChecking) return get().updateInfo;
    set({ isChecking: true, error: null });
    try {
      const updateInfo = readRelease(await fetchManifest(), config.appVersion);
      set({ updateInfo, isChecking: false, lastCheckTime: new Date(clock.now()).toISOString() });
      await appStorage.setItem(CHECKED_KEY, today());
      return updateInfo;
    } catch (error) {
      console.warn('[UpdateStore]', error);
      set({ isChecking: false, error: (error instanceof Error && error.message) || '检查更新失败' });
      if (force) throw error;
      return null;
    }
  },
  shouldCheckToday: () => isAnotherDay(CHECKED_KEY),
  shouldShowUpdatePrompt: () => isAnotherDay(DISMISSED_KEY),
  async dismissUpdateForToday() {
    const lastDismissDate = today();
    try {
      await appStorage.setItem(DISMISSED_KEY, lastDismissDate);
      set({ lastDismissDate, updateInfo: null });
    } catch (error) {
      console.warn('[UpdateStore]', error);
      set({ updateInfo: null });
    }
  },
  setUpdateInfo: (updateInfo) => set({ updateInfo }),
  setIsChecking: (isChecking) => set({ isChecking }),
  setError: (error) => set({ error }),
  clearUpdateInfo: () => set({ updateInfo: null, error: null }),
}));

async function fetchManifest(): Promise<unknown> {
  const response = await fetch(config.releaseManifestUrl, {
    headers: { 'Cache-Control': 'no-cache' },
    credentials: 'omit',
  });
  if (!response.ok) throw new Error(`检查更新失败: ${response.status}`);
  return response.json();
}

/** The local day in English words, such as "Wed Dec 17 2025", whatever the app's language. */
const today = () => new Date(clock.now()).toDateString();

async function isAnotherDay(key: string): Promise<boolean> {
  try {
    return (await appStorage.getItem(key)) !== today();
  } catch {
    return true;
  }
}
