import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TaskTimeDisplay } from '@/components/tasks/TaskTimeDisplay';
import { useThemeContext } from '@/components/ui/theme';
import { isLate } from '@/domain/tasks/overdue';
import { useUserClock } from '@/hooks/calendar/useUserClock';
import type { MessageKey } from '@/i18n';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  taskTitle: string;
  /** When the task begins; shown in place of `dueAt`. */
  startAt?: string;
  dueAt?: string;
  isCompleted?: boolean;
  actionType?: string;
  onPress?: () => void;
}

export function TaskPreviewCard({
  taskTitle,
  startAt,
  dueAt,
  isCompleted = false,
  actionType,
  onPress,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const clock = useUserClock();
  if (!taskTitle?.trim()) {
    console.warn('[TaskPreviewCard] 任务标题为空，跳过渲染');
    return null;
  }
  const { success } = colors.status;
  const status = isCompleted ? 'COMPLETED' : 'PENDING';
  // A task that has begun isn't late before it is due.
  const isOver = isLate({ status, startAtLocal: startAt, dueAtLocal: dueAt ?? null }, clock);
  const time =
    startAt && !isOver
      ? { startAtLocal: startAt, dueAtLocal: null }
      : { startAtLocal: null, dueAtLocal: startAt || dueAt || null };
  return (
    <CardFrame onPress={onPress} scaleTo={0.98}>
      <CardRow
        icon={
          isCompleted
            ? { name: 'checkmark-circle', color: success }
            : { name: 'ellipse-outline', color: colors.textSecondary }
        }
        title={taskTitle}
        isDone={isCompleted}
      >
        <CardLabels>
          <CardLabel
            color={isCompleted ? success : undefined}
            text={t(isCompleted ? 'chat.preview.task.completed' : labelOf(actionType))}
          />
          <TaskTimeDisplay compact textSize={12} isCompleted={isCompleted} task={{ status, ...time }} />
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}

const labelOf = (actionType = ''): MessageKey => LABELS[actionType] ?? 'chat.preview.task.task_created';

const LABELS: Record<string, MessageKey | undefined> = {
  TASK_UPDATED: 'chat.preview.task.task_updated',
  TASK_DECOMPOSED: 'chat.preview.task.task_decomposed',
  TASK_REMINDER: 'chat.preview.task.task_reminder',
};
