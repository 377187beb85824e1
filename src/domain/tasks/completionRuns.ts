import type { MessageKey } from '@/i18n';
import type { Task, TaskTimeCategory } from './task';

type Range = NonNullable<TaskTimeCategory['completedTimeRange']>;

interface CompletionRun {
  labelKey: MessageKey;
  tasks: Task[];
}

/** Finished tasks, in their order, by the days in which they were finished. */
export function completionRuns(tasks: readonly Task[]): CompletionRun[] {
  const runs: CompletionRun[] = [];
  for (const task of tasks) {
    const labelKey = LABELS[task.timeCategory?.completedTimeRange ?? 'older'];
    const last = runs.at(-1);
    if (last?.labelKey === labelKey) last.tasks.push(task);
    else runs.push({ labelKey, tasks: [task] });
  }
  return runs;
}

const LABELS: Record<Range, MessageKey> = {
  today: 'tasks.section_labels.today_completed',
  yesterday: 'tasks.section_labels.yesterday_completed',
  thisWeek: 'tasks.section_labels.this_week_completed',
  older: 'tasks.section_labels.older_completed',
};
