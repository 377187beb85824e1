import { hashString } from '@/domain/reports/journalCover';
import type { Task } from '@/domain/tasks/task';

/** The same in every view: the user's own colour, else one for its category, its project, or itself. */
export function getTaskColor(task: Pick<Task, 'id' | 'color' | 'category' | 'tags' | 'projectId'>): string {
  if (task.color && /^#[0-9a-f]{6}$/i.test(task.color)) return task.color;
  const category = task.category || task.tags?.[0];
  if (category) return getCategoryColor(category);
  if (task.projectId) return paletteColor(task.projectId);
  return task.id > 0 ? paletteColor(hashString(String(task.id))) : NEUTRAL;
}

/** However people write a category, it has one colour. */
export function getCategoryColor(category: string | null | undefined): string {
  const name = category?.trim().toLowerCase();
  return name ? paletteColor(hashString(name)) : NEUTRAL;
}

const NEUTRAL = '#64748B';

const TASK_COLOR_PALETTE = [
  '#3B82F6',
  '#10B981',
  '#8B5CF6',
  '#F97316',
  '#EC4899',
  '#14B8A6',
  '#6366F1',
  '#F59E0B',
  '#EF4444',
  '#0EA5E9',
  '#84CC16',
  '#A855F7',
];

const paletteColor = (place: number) => TASK_COLOR_PALETTE[place % TASK_COLOR_PALETTE.length] ?? NEUTRAL;
