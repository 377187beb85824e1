import { type RefObject, useMemo, useRef, useState } from 'react';
import type { TaskQuery } from '@/domain/tasks/taskQuery';
import { clock } from '@/platform/clock';
import { useTaskListStore } from '@/store/taskList';
import { accountInForce } from '@/sync/accountInForce';
import { loadCompletedTasks, loadOpenTasks, loadTemplates } from '@/sync/tasks/loadTasks';

type Flag = 'loading' | 'loadingMore';

/**
 * Loads the lists for one screen and says what runs. `activeRequestRef` holds the token of the newest load; whoever
 * changes it makes the answers that are under way worthless.
 */
export function useTaskLoads(activeRequestRef: RefObject<number>) {
  const [flags, setFlags] = useState(() => {
    const { isInitialized, incompleteTasks } = useTaskListStore.getState();
    return { loading: !isInitialized && incompleteTasks.length === 0, loadingMore: false };
  });
  const newest = useRef({ loading: 0, loadingMore: 0 });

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

    function takeToken(): () => boolean {
      const token = clock.now();
      activeRequestRef.current = token;
      return () => activeRequestRef.current === token;
    }

    return {
      setLoading: (isOn: boolean) => setFlag('loading', isOn),
      async open(): Promise<void> {
        if (!accountInForce()) return;
        const isFirst = !useTaskListStore.getState().isInitialized;
        await track('loading', isFirst, loadOpenTasks(takeToken()));
      },
      async completed(page: number, sort: TaskQuery): Promise<boolean> {
        if (!accountInForce()) return false;
        const isFurther = page > 1;
        const hasNone = useTaskListStore.getState().completedTasks.length === 0;
        const work = loadCompletedTasks(page, sort, takeToken());
        return track(isFurther ? 'loadingMore' : 'loading', isFurther || hasNone, work);
      },
      async templates(): Promise<boolean> {
        return accountInForce() ? track('loading', true, loadTemplates()) : false;
      },
    };
  }, [activeRequestRef]);

  return { ...flags, loads };
}
