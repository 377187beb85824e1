import { useCallback, useEffect, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import { isFinished, type Task, type TaskStatus } from '@/domain/tasks/task';
import { getTasks } from '@/services/tasks/taskApi';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';

const NONE: Task[] = [];

/** What was done of a series, newest first; asked for once somebody looks. */
export function useCompletedInstances(recurrenceMasterId: number | null, isLookedAt: boolean) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const [instances, setInstances] = useState<Task[] | null>(null);
  const count = instances?.length;

  const load = useCallback(async () => {
    if (recurrenceMasterId === null) return;
    const order = { sortBy: 'completedAt', sortOrder: 'desc', page: 1, limit: 100 } as const;
    try {
      const { tasks } = await getTasks({ status: 'COMPLETED', recurrenceMasterId, ...order });
      setInstances(tasks.map(normalizeTaskFromApi));
    } catch {
      setInstances((last) => last ?? NONE);
      showError(t('tasks.detail.load_failed'), t('tasks.detail.load_error'));
    }
  }, [recurrenceMasterId, showError, t]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one that was reopened makes room for an older one
  useEffect(() => {
    if (isLookedAt) void load();
  }, [isLookedAt, load, count]);

  const toggle = (id: number, status: TaskStatus) => {
    const instance = instances?.find((task) => task.id === id);
    if (!instance) return;
    const changed = updateTaskStatusLocalFirst(id, status, instance) ?? { ...instance, status };
    setInstances((last) =>
      (last ?? NONE).flatMap((task) => (task.id !== id ? task : isFinished(status) ? changed : [])),
    );
  };
  return { instances: instances ?? NONE, isLoading: instances === null, load, toggle };
}
