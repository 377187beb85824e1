import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { FocusTask } from '@/domain/focus/focusRecords';
import { buildNewTask } from '@/domain/tasks/localTask';
import { findListedTask, useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { currentTaskId } from '@/sync/tasks/serviceIds';

interface FocusRouteParams {
  taskId?: string;
  taskTitle?: string;
}

/**
 * Takes over the task with which another screen has opened the focus tab. The parameters act once and are cleared: the
 * tab stays open, and must not undo what is chosen elsewhere later.
 */
export function useFocusRouteTaskSync(
  { taskId, taskTitle }: FocusRouteParams,
  setCurrentTask: (task: FocusTask) => void,
): void {
  const { t } = useLocalization();
  const navigation = useNavigation<{ setParams(params: FocusRouteParams): void }>();
  const isFocused = useIsFocused();

  const act = useEffectEvent(async (givenId: number) => {
    navigation.setParams({ taskId: undefined, taskTitle: undefined });
    if (!givenId) return;
    await whenReadBack(useTaskListStore);
    const id = currentTaskId(givenId);
    const title = taskTitle || t('tasks.untitled_task');
    const unknown = buildNewTask({ title }, { id, clientId: '', userId: '', now: '' });
    setCurrentTask(findListedTask(id) ?? unknown);
  });
  useEffect(() => {
    if (isFocused && taskId) void act(Number.parseInt(taskId, 10));
  }, [isFocused, taskId]);
}
