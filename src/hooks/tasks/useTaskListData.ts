import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type LocalTaskFilters, withLingering } from '@/domain/tasks/locallyFiltered';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { buildListRows, overdueTasksOf } from '@/domain/tasks/taskListRows';
import { buildOptimisticTaskStatus } from '@/domain/tasks/taskStatus';
import { useDayStartMinute } from '@/store/shell/settings';
import { useCompletionPromptStore } from '@/store/tasks/completionPrompt';
import { useLingering } from './useLingering';

interface Options<Dose> extends LocalTaskFilters {
  /** Of the view, in their order. */
  tasks: readonly Task[];
  isToday: boolean;
  doses: readonly Dose[];
  onToggleStatus: (taskId: number, status: TaskStatus) => Promise<void>;
}

/** The rows of the task list. A task that was just ticked stays in its place for a moment, although it left the view. */
export function useTaskListData<Dose>(options: Options<Dose>) {
  const { tasks, category, projectId, isToday, doses, onToggleStatus } = options;
  const { t } = useLocalization();
  const dayStartMinute = useDayStartMinute();
  const [isExpanded, setIsExpanded] = useState(false);
  const { lingering, keep, letGo } = useLingering();

  const shown = useMemo(
    () => withLingering(tasks, lingering.values(), { category, projectId }),
    [tasks, lingering, category, projectId],
  );
  const rows = useMemo(
    () =>
      buildListRows(doses, {
        tasks: shown,
        lingering: new Set(lingering.keys()),
        isToday,
        isExpanded,
        dayStartMinute,
        t,
      }),
    [doses, shown, lingering, isToday, isExpanded, dayStartMinute, t],
  );

  /** What the rows call, which must not be drawn anew for each change of the list. */
  const newest = useRef({ shown, isToday, dayStartMinute, onToggleStatus });
  useLayoutEffect(() => {
    newest.current = { shown, isToday, dayStartMinute, onToggleStatus };
  }, [shown, isToday, dayStartMinute, onToggleStatus]);
  const toggle = useCallback(
    async (taskId: number, status: TaskStatus): Promise<void> => {
      const { shown, onToggleStatus } = newest.current;
      const place = shown.findIndex(({ id }) => id === taskId);
      const task = shown[place];
      if (!task) return;
      if (status === 'COMPLETED' && task.status !== 'COMPLETED') {
        useCompletionPromptStore.getState().show({ taskId, subject: task.title });
        keep({ task: buildOptimisticTaskStatus(task, status), place });
      } else {
        letGo(taskId);
      }
      await onToggleStatus(taskId, status);
    },
    [keep, letGo],
  );

  return {
    rows,
    /** What the list holds once the device has filtered it, doses not counted. */
    taskCount: shown.length,
    getOverdueTasks: useCallback(() => {
      const { shown, ...day } = newest.current;
      return overdueTasksOf({ tasks: shown, ...day });
    }, []),
    toggle,
    toggleOlderOverdue: useCallback(() => setIsExpanded((was) => !was), []),
  };
}
