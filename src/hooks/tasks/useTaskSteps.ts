import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { Task } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';
import { useSubtaskStore, useSubtasks } from '@/store/tasks/subtasks';
import { whenReadBack } from '@/sync/readBack';
import { loadSubtasks } from '@/sync/tasks/loadSubtasks';

/** A wheel that turns for longer tells nothing. */
const LONGEST_WHEEL_MS = 4000;

/** The steps of a task, which are fetched when the device has never seen them. */
export function useTaskSteps({ id, _count }: Task) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const steps = useSubtasks(id);
  const [isLoading, setIsLoading] = useState(false);

  const load = useCallback(async () => {
    setIsLoading(true);
    const timer = clock.setTimeout(() => setIsLoading(false), LONGEST_WHEEL_MS);
    const isDone = await loadSubtasks(id).then(
      () => true,
      () => false,
    );
    clock.clearTimeout(timer);
    setIsLoading(false);
    return isDone;
  }, [id]);

  const tellFailure = () => showError(t('tasks.detail.load_failed'), t('tasks.detail.load_subtask_failed'));
  const tellIfMissed = useEffectEvent(() => _count?.subTasks !== 0 && tellFailure());

  useEffect(() => {
    let isWanted = true;
    void whenReadBack(useSubtaskStore).then(async () => {
      if (!isWanted || id in useSubtaskStore.getState().subtasksByParentId) return;
      if (!(await load()) && isWanted) tellIfMissed();
    });
    return () => {
      isWanted = false;
    };
  }, [id, load]);

  return {
    steps,
    isLoading: isLoading && steps.length === 0,
    reload: async () => {
      if (!(await load())) tellFailure();
    },
  };
}
