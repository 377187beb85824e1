import type { Project } from '@/domain/goals/project';
import type { Task } from './task';

/** What only the device filters by. */
export interface LocalTaskFilters {
  /** Empty for all. */
  category: string;
  projectId: Project['id'] | null;
}

/** A task that was finished just now, and its place in the list. */
export interface LingeringTask {
  task: Task;
  place: number;
}

const MOST_CATEGORIES = 40;

function matchesLocalFilters(task: Task, { category, projectId }: LocalTaskFilters): boolean {
  return (!category || categoryOf(task) === category) && (projectId === null || task.projectId === projectId);
}

/** The filtered tasks, with those that were finished just now still in their places. */
export function withLingering(
  tasks: readonly Task[],
  lingering: Iterable<LingeringTask>,
  filters: LocalTaskFilters,
): Task[] {
  const shown = tasks.filter((task) => matchesLocalFilters(task, filters));
  const kept = [...lingering].filter(({ task }) => matchesLocalFilters(task, filters));
  for (const { task, place } of kept.sort((a, b) => a.place - b.place)) {
    const held = shown.findIndex(({ id }) => id === task.id);
    if (held >= 0) shown[held] = task;
    else shown.splice(place, 0, task);
  }
  return shown;
}

/** The categories in use, those of most tasks first. */
export function categoriesOf(tasks: readonly Task[]): { value: string; count: number }[] {
  const counts = new Map<string, number>();
  for (const task of tasks) {
    const category = categoryOf(task);
    if (category) counts.set(category, (counts.get(category) ?? 0) + 1);
  }
  return [...counts]
    .map(([value, count]) => ({ value, count }))
    .sort((a, b) => b.count - a.count || a.value.localeCompare(b.value))
    .slice(0, MOST_CATEGORIES);
}

const categoryOf = ({ category }: Task) => category?.trim() ?? '';
