import { type Plan, planWithTasks } from '@/domain/goals/plan';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { findHeldTask } from '@/sync/tasks/heldTasks';

/** The plan with the ticks of this device; it renders again only when one of its own tasks changes. */
export function usePlanWithTasks(plan: Plan | undefined): Plan | undefined {
  const statuses = () => plan?.tasks.map(({ id }) => statusOf(id)).join();
  useTaskListStore(statuses);
  useSubtaskStore(statuses);
  return plan && planWithTasks(plan, statusOf);
}

const statusOf = (id: number) => findHeldTask({ id })?.status;
