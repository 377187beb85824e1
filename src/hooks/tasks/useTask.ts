import type { Task } from '@/domain/tasks/task';
import { findListedTask, useTaskListStore } from '@/store/tasks/taskList';
import { currentTaskId } from '@/sync/tasks/serviceIds';

/**
 * One task of the open or the finished list, also under the id that this device gave it first; renders again only when
 * that task changes. Rows read their task here, and a screen filters the lists behind `useDeferredValue`: then a tick
 * shows before the lists are gone through.
 */
export const useTask = (id: number): Task | undefined =>
  useTaskListStore(() => findListedTask(currentTaskId(id)));
