import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { movedToNextDate } from '@/domain/tasks/backOnTrack';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { rescheduleTaskToToday } from '@/services/tasks/taskApi';
import { takeIn } from '@/sync/tasks/confirmTask';
import { fileTask } from '@/sync/tasks/heldTasks';
import { usersWork } from '@/sync/usersWork';

/** Moves a late occurrence of a series to the next date that isn't over, here at once where the device can tell it. */
export function useBackOnTrack(task: Task): () => Promise<void> {
  const { t } = useLocalization();
  const { showError } = useToast();
  return async () => {
    const isStillThere = usersWork();
    const moved = movedToNextDate(task);
    if (moved) fileTask(moved);
    try {
      takeIn(normalizeTaskFromApi(await rescheduleTaskToToday(task.id)));
    } catch {
      if (!isStillThere()) return;
      if (moved) takeIn(task);
      showError(t('tasks.detail.back_on_track_failed'));
    }
  };
}
