import { formatTaskDueDateLocal } from '@/domain/time/timeLabels';
import type { Translate } from '@/i18n';
import { PRIORITY_CONFIG, type Task } from './task';

/** What the user says to the assistant about tasks that are overdue. */
export function rescheduleMessage(tasks: readonly Task[], t: Translate): string {
  const lines = tasks.map(({ title, dueAtLocal, priority }) => {
    const label = PRIORITY_CONFIG[priority]?.labelKey;
    return `• ${title} (${formatTaskDueDateLocal(dueAtLocal ?? '', t, true)}, ${label ? t(label) : ''})`;
  });
  return [t('tasks.filter.ai_reschedule_message', { count: tasks.length }), '', ...lines].join('\n');
}
