import { useDeferredValue, useMemo } from 'react';
import { suggestTasks } from '@/domain/chat/mentions';
import type { Task } from '@/domain/tasks/task';
import { useTaskListStore } from '@/store/tasks/taskList';

const NONE: Task[] = [];

/** A few tasks whose titles contain a text: first of those that the list shows, then of all that are open. */
export function useTaskQuickSearch(text: string, shown: readonly Task[]): Task[] {
  const term = useDeferredValue(text);
  const isSearching = term !== '';
  const open = useTaskListStore((state) => (isSearching ? state.incompleteTasks : NONE));
  return useMemo(() => {
    if (!isSearching) return NONE;
    const ids = new Set(shown.map(({ id }) => id));
    return suggestTasks([...shown, ...open.filter(({ id, parentId }) => !parentId && !ids.has(id))], term);
  }, [isSearching, term, shown, open]);
}
