import { type FocusHistoryRecord, mergeFocusRecords } from '@/domain/focus/focusHistory';
import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';

interface FocusHistoryState {
  /** All finished sessions, the newest first; breaks are none. */
  records: FocusHistoryRecord[];
  /** When the whole history was last fetched. */
  fullSyncCompletedAt: number | null;
  hasHydrated: boolean;
  /** Puts the service's whole history in place of this one, but for what it doesn't know yet. */
  setRecords(records: FocusHistoryRecord[]): void;
  mergeRecords(records: FocusHistoryRecord[], deletedIds: number[]): void;
  updateRecord(id: number, changes: Partial<FocusHistoryRecord>): void;
  removeRecord(id: number): void;
  markFullSyncComplete(): void;
}

export const useFocusHistoryStore = userStore<FocusHistoryState>(
  (set) => ({
    records: [],
    fullSyncCompletedAt: null,
    hasHydrated: false,
    setRecords: (records) =>
      set((state) => ({
        records: mergeFocusRecords(
          state.records.filter(({ _isOptimistic }) => _isOptimistic),
          records,
        ),
      })),
    mergeRecords: (records, deletedIds) =>
      set((state) => ({ records: mergeFocusRecords(state.records, records, deletedIds) })),
    updateRecord: (id, changes) =>
      set(({ records }) => ({
        records: records.map((record) => (record.id === id ? { ...record, ...changes } : record)),
      })),
    removeRecord: (id) => set(({ records }) => ({ records: records.filter((record) => record.id !== id) })),
    markFullSyncComplete: () => set({ fullSyncCompletedAt: clock.now() }),
  }),
  {
    name: 'focus-history-store',
    fields: ['records', 'fullSyncCompletedAt'],
    // What was finished before the record had been read belongs to the history, too.
    merge: (stored, state) => ({
      ...stored,
      records:
        state.records.length > 0
          ? mergeFocusRecords(stored.records ?? [], state.records)
          : (stored.records ?? []),
    }),
  },
);
