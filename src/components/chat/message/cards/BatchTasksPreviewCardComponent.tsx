import { memo } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { MaterialGlyph } from '@/components/ui/glyphs';
import type { BatchTaskResult } from '@/domain/chat/chatMetadata';
import { cutText } from '@/domain/chat/cutText';
import type { MessageKey, Translate } from '@/i18n';
import { BatchCard, type BatchCardProps } from './BatchCard';

interface Props extends BatchCardProps {
  tasks: BatchTaskResult[];
  /** Opens one of the tasks. */
  onTaskPress?: (taskId: string) => void;
}

export const BatchTasksPreviewCardComponent = memo(function BatchTasksPreviewCard({
  tasks,
  onTaskPress,
  ...card
}: Props) {
  const { t } = useLocalization();
  if (!tasks?.length) return null;
  const rows = tasks.map((task) => {
    const { taskId, title = '', priority, success = true } = task;
    return {
      look: lookOf(priority),
      name: title.trim() || t('tasks.untitled_task'),
      details: detailsOf(task, t),
      success,
      onPress: success && taskId && onTaskPress ? () => onTaskPress(taskId) : undefined,
    };
  });
  return (
    <BatchCard
      {...card}
      texts="batch_tasks"
      icon="clipboard-check-multiple-outline"
      isEdit={tasks.some(({ wasExisting }) => wasExisting)}
      rows={rows}
    />
  );
});

function detailsOf({ priority, description, success, error }: BatchTaskResult, t: Translate) {
  const about = description ?? '';
  return [
    priority && t(lookOf(priority).label),
    about.length > 20 ? `${cutText(about, 20)}...` : about,
    success === false && (error || t('errors.api.unknown')),
  ];
}

interface PriorityLook {
  icon: MaterialGlyph;
  color: string;
  label: MessageKey;
}

const lookOf = (priority = ''): PriorityLook => PRIORITIES[priority] ?? MEDIUM;

const MEDIUM: PriorityLook = { icon: 'minus', color: '#007AFF', label: 'task_form.priority.medium' };
const PRIORITIES: Record<string, PriorityLook | undefined> = {
  URGENT: { icon: 'alert-circle', color: '#FF3B30', label: 'task_form.priority.urgent' },
  HIGH: { icon: 'chevron-up', color: '#FF9500', label: 'task_form.priority.high' },
  LOW: { icon: 'chevron-down', color: '#8E8E93', label: 'task_form.priority.low' },
};
