import { useCallback, useEffect, useRef, useState } from 'react';
import type { HabitLogEntry } from '@/domain/habits/habit';
import { i18n, type MessageKey } from '@/i18n';
import { listHabitLogEntries } from '@/sync/habits';

interface Options {
  habitId?: number;
  pageSize?: number;
  /** Off, nothing is fetched before `load`. */
  autoLoad?: boolean;
}

interface Pages {
  entries: HabitLogEntry[];
  /** Null on the last page, undefined until the first one is there. */
  cursor?: string | null;
  loading: boolean;
  loadingMore: boolean;
  error?: string;
}

const NOTHING_YET: Pages = { entries: [], loading: false, loadingMore: false };

/** A habit's check-ins, the newest first, page by page. */
export function useHabitLogEntries({ habitId, pageSize = 10, autoLoad = true }: Options) {
  const [pages, setPages] = useState<Pages>(NOTHING_YET);
  /** Of the list on show; what belongs to an earlier one comes too late. */
  const run = useRef(0);

  const load = useCallback(async () => {
    if (!habitId) return;
    const own = ++run.current;
    const set = (change: (last: Pages) => Pages) => own === run.current && setPages(change);
    set((last) => ({ ...last, loading: true, loadingMore: false, error: undefined, cursor: undefined }));
    try {
      const { entries, nextCursor } = await listHabitLogEntries(habitId, undefined, pageSize);
      set(() => ({ ...NOTHING_YET, entries, cursor: nextCursor }));
    } catch (error) {
      set((last) => ({ ...last, loading: false, error: textOf(error, 'errors.history_load_failed') }));
    }
  }, [habitId, pageSize]);

  const { cursor, loadingMore } = pages;
  const loadMore = async () => {
    if (!habitId || loadingMore || !cursor) return;
    const own = run.current;
    const set = (change: (last: Pages) => Pages) => own === run.current && setPages(change);
    set((last) => ({ ...last, loadingMore: true, error: undefined }));
    try {
      const page = await listHabitLogEntries(habitId, cursor, pageSize);
      set((last) => {
        const known = new Set(last.entries.map(({ id }) => id));
        const entries = [...last.entries, ...page.entries.filter(({ id }) => !known.has(id))];
        return { ...last, entries, cursor: page.nextCursor, loadingMore: false };
      });
    } catch (error) {
      set((last) => ({ ...last, loadingMore: false, error: textOf(error, 'errors.load_more_failed') }));
    }
  };

  useEffect(() => {
    if (!autoLoad) return;
    // Another habit's check-ins are none of this one's.
    setPages(NOTHING_YET);
    void load();
  }, [autoLoad, load]);

  const prependEntry = useCallback((entry: HabitLogEntry) => {
    setPages((last) => {
      const others = last.entries.filter(({ id }) => id !== entry.id);
      const isLater = ({ createdAt }: HabitLogEntry) => createdAt >= entry.createdAt;
      const older = others.filter((other) => !isLater(other));
      return { ...last, entries: [...others.filter(isLater), entry, ...older] };
    });
  }, []);
  const updateEntryNote = useCallback((id: number, note: string | null) => {
    setPages((last) => ({
      ...last,
      entries: last.entries.map((entry) => (entry.id === id ? { ...entry, note } : entry)),
    }));
  }, []);

  const { entries, loading, error } = pages;
  const hasMore = cursor !== null;
  return { entries, loading, loadingMore, hasMore, error, load, loadMore, prependEntry, updateEntryNote };
}

const textOf = (error: unknown, fallback: MessageKey) =>
  (error instanceof Error && error.message) || i18n.t(fallback);
