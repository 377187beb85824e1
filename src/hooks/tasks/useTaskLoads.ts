import { type RefObject, useMemo, useRef, useState } from 'react';
import type { TaskQuery } from '@/domain/tasks/taskQuery';
import { useTaskListStore } from '@/store/tasks/taskList';
import { accountInForce } from '@/sync/accountInForce';
import { whenReadBack } from '@/sync/readBack';
import { loadCancelledTasks, loadCompletedTasks, loadOpenTasks, loadTemplates } from '@/sync/tasks/loadTasks';

type Flag = 'loading' | 'loadingMore';
type List = 'open' | 'completed';

/**
 * Loads the lists for one screen and says what runs. Whoever changes `activeRequestRef` makes the answers that are
 * under way worthless.
 */
export function useTaskLoads(activeRequestRef: RefObject<number>) {
  const [flags, setFlags] = useState(() => {
    const { isInitialized, incompleteTasks } = useTaskListStore.getState();
    return { loading: !isInitialized && incompleteTasks.length === 0, loadingMore: false };
  });
  const newest = useRef({ loading: 0, loadingMore: 0, open: 0, completed: 0 });

  const loads = useMemo(() => {
    const setFlag = (flag: Flag, isOn: boolean) =>
      setFlags((current) => (current[flag] === isOn ? current : { ...current, [flag]: isOn }));

    /** A flag belongs to the newest load that has to do with it. */
    async function track<T>(flag: Flag, isShown: boolean, work: Promise<T>): Promise<T> {
      const load = ++newest.current[flag];
      if (isShown) setFlag(flag, true);
      const result = await work;
      if (newest.current[flag] === load) setFlag(flag, false);
      return result;
    }

    /** An answer counts unless a newer load of its list has begun, or the user has changed what it tells. */
    function takeToken(list: List): () => boolean {
      const load = ++newest.current[list];
      const change = activeRequestRef.current;
      return () => newest.current[list] === load && activeRequestRef.current === change;
    }

    return {
      setLoading: (isOn: boolean) => setFlag('loading', isOn),
      async open(): Promise<void> {
        if (!accountInForce()) return;
        const isFirst = !useTaskListStore.getState().isInitialized;
        await track('loading', isFirst, loadOpenTasks(takeToken('open')));
      },
      async completed(page: number, sort: TaskQuery): Promise<boolean> {
        if (!accountInForce()) return false;
        const isFurther = page > 1;
        const hasNone = useTaskListStore.getState().completedTasks.length === 0;
        // What is read back later would push the page aside.
        const work = whenReadBack(useTaskListStore).then(() =>
          loadCompletedTasks(page, sort, takeToken('completed')),
        );
        return track(isFurther ? 'loadingMore' : 'loading', isFurther || hasNone, work);
      },
      async cancelled(): Promise<boolean> {
        return accountInForce() ? track('loading', true, loadCancelledTasks()) : false;
      },
      async templates(): Promise<boolean> {
        return accountInForce() ? track('loading', true, loadTemplates()) : false;
      },
    };
  }, [activeRequestRef]);

  return { ...flags, loads };
}
