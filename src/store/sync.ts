import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { useShallow } from 'zustand/react/shallow';
import { SYNC_TYPES, type SyncType } from '@/domain/sync/syncTypes';
import { clock } from '@/platform/clock';
import { persistStorageOf } from '@/platform/persistStorage';

export type SyncStatus = 'idle' | 'checking' | 'syncing' | 'done' | 'error';
export type BackfillType = 'tasks' | 'focus';

interface SyncData {
  /** The service's time of the last pull of each type. */
  lastSyncAt: Record<SyncType, string | null>;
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

const initialState: SyncData = {
  lastSyncAt: allAt(null),
  status: 'idle',
  currentType: null,
  progress: 0,
  lastSyncError: null,
  syncedCounts: null,
  hasCompletedInitialSync: false,
  backfillCursors: {},
};

/** How fresh the device's copies are, and how far the running sync has come. */
export const useSyncStore = create<SyncState>()(
  persist(
    (set, get) => ({
      ...initialState,
      updateLastSyncAt: (type, time) => set({ lastSyncAt: { ...get().lastSyncAt, [type]: time } }),
      updateAllLastSyncAt: (time) => set({ lastSyncAt: allAt(time) }),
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
      getEarliestSyncTime() {
        const times = Object.values(get().lastSyncAt).filter((time) => time !== null);
        return times.sort((a, b) => Date.parse(a) - Date.parse(b))[0] ?? null;
      },
      needsSync: (thresholdMinutes = 5) => get().needsSyncForTypes(SYNC_TYPES, thresholdMinutes),
      needsSyncForTypes(types, thresholdMinutes = 1) {
        const { hasCompletedInitialSync, lastSyncAt } = get();
        const staleBefore = clock.now() - thresholdMinutes * 60_000;
        const isStale = (time: string | null) => time === null || !(Date.parse(time) >= staleBefore);
        return !hasCompletedInitialSync || types.some((type) => isStale(lastSyncAt[type]));
      },
      reset: () => set(initialState),
    }),
    {
      name: 'sync-store',
      storage:
        persistStorageOf<Pick<SyncData, 'lastSyncAt' | 'hasCompletedInitialSync' | 'backfillCursors'>>(),
      partialize: ({ lastSyncAt, hasCompletedInitialSync, backfillCursors }) => ({
        lastSyncAt,
        hasCompletedInitialSync,
        backfillCursors,
      }),
    },
  ),
);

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
