import { useShallow } from 'zustand/react/shallow';
import { SYNC_TYPES, type SyncType } from '@/domain/sync/syncTypes';
import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';

export type SyncStatus = 'idle' | 'checking' | 'syncing' | 'done' | 'error';
export type BackfillType = 'tasks' | 'focus';

interface SyncData {
  /** The service's time of the last pull of each type. */
  lastSyncAt: Record<SyncType, string | null>;
  /** Since when changes of a type are still to come: pulls have stamped it meanwhile that did not bring them. */
  behind: Partial<Record<SyncType, string>>;
  status: SyncStatus;
  /** The type being merged; null for several or none. */
  currentType: SyncType | null;
  /** 0 to 100. */
  progress: number;
  lastSyncError: string | null;
  /** How many records the last pull brought, by type; null while one runs. */
  syncedCounts: Partial<Record<SyncType, number>> | null;
  hasCompletedInitialSync: boolean;
  /** The next page of a long history that is still to come. */
  backfillCursors: Partial<Record<BackfillType, string>>;
}

interface SyncActions {
  updateLastSyncAt(type: SyncType, time: string): void;
  updateAllLastSyncAt(time: string): void;
  /** Stamps all types after a pull that has brought the changes of the given ones. */
  stampPull(time: string, merged: readonly SyncType[]): void;
  /** Since when the changes of these types are missing; the epoch when none was ever pulled. */
  getPullStart(types: readonly SyncType[]): string;
  setStatus(status: SyncStatus): void;
  setCurrentType(type: SyncType | null): void;
  setProgress(percent: number): void;
  setError(message: string | null): void;
  setSyncedCounts(counts: SyncData['syncedCounts']): void;
  markInitialSyncComplete(): void;
  setBackfillCursor(type: BackfillType, cursor: string | null): void;
  getEarliestSyncTime(): string | null;
  /** Whether any type was last pulled longer ago than that, or never. */
  needsSync(thresholdMinutes?: number): boolean;
  needsSyncForTypes(types: readonly SyncType[], thresholdMinutes?: number): boolean;
  reset(): void;
}

type SyncState = SyncData & SyncActions;

const allAt = (time: string | null) =>
  Object.fromEntries(SYNC_TYPES.map((type) => [type, time])) as SyncData['lastSyncAt'];

export const EPOCH = new Date(0).toISOString();

const initialState: SyncData = {
  lastSyncAt: allAt(null),
  behind: {},
  status: 'idle',
  currentType: null,
  progress: 0,
  lastSyncError: null,
  syncedCounts: null,
  hasCompletedInitialSync: false,
  backfillCursors: {},
};

/** How fresh the device's copies are, and how far the running sync has come. */
export const useSyncStore = userStore<SyncState>(
  (set, get) => ({
    ...initialState,
    updateLastSyncAt: (type, time) => set({ lastSyncAt: { ...get().lastSyncAt, [type]: time } }),
    updateAllLastSyncAt: (time) => set({ lastSyncAt: allAt(time), behind: {} }),
    stampPull(time, merged) {
      const { lastSyncAt, behind } = get();
      const stillBehind: SyncData['behind'] = {};
      for (const type of SYNC_TYPES) {
        // Chats that this device has never opened are not fetched from their beginning.
        const last = lastSyncAt[type] ?? (type === 'messages' ? undefined : EPOCH);
        const since = behind[type] ?? last;
        if (since && !merged.includes(type)) stillBehind[type] = since;
      }
      set({ lastSyncAt: allAt(time), behind: stillBehind });
    },
    getPullStart(types) {
      const { lastSyncAt, behind } = get();
      return earliest(types.map((type) => behind[type] ?? lastSyncAt[type])) ?? EPOCH;
    },
    setStatus: (status) => set({ status }),
    setCurrentType: (currentType) => set({ currentType }),
    setProgress: (progress) => set({ progress }),
    setError: (lastSyncError) => set({ lastSyncError }),
    setSyncedCounts: (syncedCounts) => set({ syncedCounts }),
    markInitialSyncComplete: () => set({ hasCompletedInitialSync: true }),
    setBackfillCursor(type, cursor) {
      const { [type]: _, ...others } = get().backfillCursors;
      set({ backfillCursors: cursor ? { ...others, [type]: cursor } : others });
    },
    getEarliestSyncTime: () => earliest(Object.values(get().lastSyncAt)),
    needsSync: (thresholdMinutes = 5) => get().needsSyncForTypes(SYNC_TYPES, thresholdMinutes),
    needsSyncForTypes(types, thresholdMinutes = 1) {
      const { hasCompletedInitialSync, lastSyncAt, behind } = get();
      // The times are the service's: those ahead of a device whose clock is slow must not pass for fresh.
      const isStale = (time: string | null) =>
        time === null || !(Math.abs(clock.now() - Date.parse(time)) <= thresholdMinutes * 60_000);
      return !hasCompletedInitialSync || types.some((type) => isStale(behind[type] ?? lastSyncAt[type]));
    },
    reset: () => set(initialState),
  }),
  {
    name: 'sync-store',
    fields: ['lastSyncAt', 'behind', 'hasCompletedInitialSync', 'backfillCursors'],
  },
);

function earliest(times: (string | null)[]): string | null {
  const known = times.filter((time) => time !== null);
  return known.sort((a, b) => Date.parse(a) - Date.parse(b))[0] ?? null;
}

export const useSyncStatus = () => useSyncStore((state) => state.status);

export const useSyncProgress = () =>
  useSyncStore(
    useShallow(({ status, currentType, progress, lastSyncError }) => ({
      status,
      currentType,
      progress,
      error: lastSyncError,
    })),
  );

/** The same functions each time; it does not subscribe. */
export const useSyncActions = (): SyncActions => useSyncStore.getState();
