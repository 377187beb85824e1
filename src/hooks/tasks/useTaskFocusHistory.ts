import { useCallback, useEffect, useMemo, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { useInlineToast } from '@/components/ui/toast/useInlineToast';
import { type FocusRecordEdit, getFocusHistory } from '@/services/focus/focusStatistics';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { updateFocusHistoryRecordLocalFirst } from '@/sync/focus/focusRecordEdit';
import { whenReadBack } from '@/sync/readBack';
import { currentTaskId } from '@/sync/tasks/serviceIds';
import { usersWork } from '@/sync/usersWork';

const SHOWN = 8;

/** The last sessions that went into a task: what the device holds at once, and the service's word behind it. */
export function useTaskFocusHistory(
  taskId: number,
  isShown: boolean,
  showToast: ReturnType<typeof useInlineToast>['showToast'],
) {
  const { t } = useLocalization();
  const all = useFocusHistoryStore(({ records }) => records);
  const records = useMemo(
    () => all.filter(({ task }) => task && currentTaskId(task.id) === taskId).slice(0, SHOWN),
    [all, taskId],
  );
  const [state, setState] = useState<'idle' | 'loading' | 'failed'>('idle');

  const load = useCallback(async () => {
    // The service knows nothing yet of a task that was just made here.
    if (taskId <= 0) return;
    const isStillThere = usersWork();
    setState('loading');
    try {
      const [served] = await Promise.all([
        getFocusHistory({ taskId, limit: SHOWN }),
        whenReadBack(useFocusHistoryStore),
      ]);
      if (isStillThere()) useFocusHistoryStore.getState().mergeRecords(served, []);
      setState('idle');
    } catch {
      setState('failed');
    }
  }, [taskId]);

  useEffect(() => {
    if (isShown) void load();
  }, [isShown, load]);

  const isEmpty = records.length === 0;
  return {
    records,
    isLoading: isEmpty && state === 'loading',
    error: isEmpty && state === 'failed' ? t('tasks.detail.focus_history_load_failed') : null,
    reload: load,
    async saveRecord(id: number, changes: FocusRecordEdit) {
      try {
        await updateFocusHistoryRecordLocalFirst(id, changes);
        const saved = t('tasks.detail.focus_history_saved');
        showToast('success', saved, saved);
      } catch (error) {
        const failed = t('tasks.detail.focus_history_save_failed');
        showToast('error', failed, failed);
        throw error;
      }
    },
  };
}

export type TaskFocusHistory = ReturnType<typeof useTaskFocusHistory>;
