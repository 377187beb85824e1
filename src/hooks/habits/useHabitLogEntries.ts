import { useCallback, useEffect, useRef, useState } from 'react';
import type { HabitLogEntry, HabitLogPage } from '@/domain/habits/habit';
import { i18n, type MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';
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
    setPages((last) => ({ ...last, loading: true, loadingMore: false, error: undefined, cursor: undefined }));
    const change = await listHabitLogEntries(habitId, undefined, pageSize).then(firstPage, (error) =>
      failure(error, 'errors.history_load_failed'),
    );
    if (own === run.current) setPages(change);
  }, [habitId, pageSize]);

  const { cursor, loadingMore } = pages;
  const loadMore = async () => {
    if (!habitId || loadingMore || cursor === null) return;
    // The first page has failed.
    if (cursor === undefined) return load();
    const own = run.current;
    setPages((last) => ({ ...last, loadingMore: true, error: undefined }));
    const change = await listHabitLogEntries(habitId, cursor, pageSize).then(nextPage, (error) =>
      failure(error, 'errors.load_more_failed'),
    );
    if (own === run.current) setPages(change);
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
  const hasMore = habitId !== undefined && cursor !== null;
  return { entries, loading, loadingMore, hasMore, error, load, loadMore, prependEntry, updateEntryNote };
}

type Change = (last: Pages) => Pages;

const firstPage =
  ({ entries, nextCursor }: HabitLogPage): Change =>
  () => ({ ...NOTHING_YET, entries, cursor: nextCursor });

/** A check-in that was made meanwhile has moved the pages on. */
const nextPage =
  ({ entries, nextCursor }: HabitLogPage): Change =>
  (last) => {
    const known = new Set(last.entries.map(({ id }) => id));
    const more = entries.filter(({ id }) => !known.has(id));
    return { ...NOTHING_YET, entries: [...last.entries, ...more], cursor: nextCursor };
  };

const failure =
  (reason: unknown, fallback: MessageKey): Change =>
  (last) => {
    const error = failureText(reason) || i18n.t(fallback);
    return { ...last, loading: false, loadingMore: false, error };
  };
