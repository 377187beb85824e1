import { isCancel } from 'axios';
import { useCallback, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { SupervisedTask } from '@/domain/home/ritual';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { failureText } from '@/services/failureText';
import { supervisionConfigService } from '@/services/home/supervision';
import { currentTaskId } from '@/sync/tasks/serviceIds';

/** The one task that the assistant watches over. */
export function useSupervisedTask() {
  const { t } = useLocalization();
  const toast = useToast();
  /** Null when there is none, undefined until that is known. */
  const [task, setTask] = useState<SupervisedTask | null | undefined>(undefined);
  const { state, fetch } = useFirstLoad(
    useCallback(async () => {
      const current = await supervisionConfigService.getCurrent();
      setTask(current?.taskId ? current : null);
    }, []),
    task !== undefined,
  );

  const isBusy = useRef(false);
  /** Answers whether the assistant watches over that task from now on. */
  const watchOver = async (picked: number): Promise<boolean> => {
    if (isBusy.current) return false;
    isBusy.current = true;
    try {
      const taskId = currentTaskId(picked);
      // The service has yet to hear of a task that was made here.
      if (taskId < 0) throw new Error(t('common.check_network'));
      await supervisionConfigService.switchTask(taskId);
      toast.showSuccess(t('supervision.toast_task_switched'));
      void fetch();
      return true;
    } catch (error) {
      if (!isCancel(error)) toast.showError(t('supervision.toast_failed'), failureText(error));
      return false;
    } finally {
      isBusy.current = false;
    }
  };
  return { task, state, fetch, watchOver };
}
