import type { Task } from '@/domain/tasks/task';
import type { FocusHistoryRecord } from '../focusHistory';

interface CategoryTotal {
  /** In small letters, such as "work"; "uncategorized" for sessions without a category. */
  category: string;
  /** As it was first written. */
  name: string;
  minutes: number;
}

const MOST_SHOWN = 4;

/** Minutes by the categories of their tasks, the largest first. The small ones come together as "other". */
export function categoryTotals(
  sessions: readonly FocusHistoryRecord[],
  tasks: Pick<ReadonlyMap<number, Pick<Task, 'category'>>, 'get'>,
): CategoryTotal[] {
  const totals = new Map<string, CategoryTotal>();
  for (const { task, elapsedSec } of sessions) {
    const name = (task?.category || tasks.get(task?.id ?? 0)?.category || 'uncategorized').trim();
    const category = name.toLowerCase();
    const total = totals.get(category) ?? { category, name, minutes: 0 };
    totals.set(category, { ...total, minutes: total.minutes + Math.round(elapsedSec / 60) });
  }
  const all = sorted([...totals.values()]);
  if (all.length <= MOST_SHOWN) return all;
  const shown = all.filter(({ category }) => category !== 'other').slice(0, MOST_SHOWN - 1);
  const rest = all.filter((total) => !shown.includes(total));
  const minutes = rest.reduce((sum, total) => sum + total.minutes, 0);
  return sorted([...shown, { category: 'other', name: 'other', minutes }]);
}

/** Of equal ones the first stays first. */
const sorted = (totals: CategoryTotal[]) => totals.sort((a, b) => b.minutes - a.minutes);
