export interface TaskCounts {
  taskCount: number;
  completedTasks: number;
}

/** Of the tasks, those that count towards a goal or a project. */
export const COUNTED = `parent_id IS NULL AND NOT is_template AND status <> 'CANCELLED'`;

/** In percent; without any task there is nothing to show. */
export function progressOf({ taskCount, completedTasks }: TaskCounts) {
  const calculatedProgress = taskCount === 0 ? null : Math.round((100 * completedTasks) / taskCount);
  return { progress: calculatedProgress ?? 0, calculatedProgress };
}
