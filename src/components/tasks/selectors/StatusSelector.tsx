import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TASK_STATUS_CONFIG, type TaskStatus } from '@/domain/tasks/task';
import { OptionPills, type PillOption } from './OptionPills';

interface Props {
  value: TaskStatus | null | undefined;
  onChange: (status: TaskStatus) => void;
  layout?: 'auto' | 'single-line';
}

const OPTIONS: readonly PillOption<TaskStatus>[] = [
  { value: 'PENDING', label: 'task_form.status.pending', color: TASK_STATUS_CONFIG.PENDING.color },
  {
    value: 'IN_PROGRESS',
    label: 'task_form.status.in_progress',
    color: TASK_STATUS_CONFIG.IN_PROGRESS.color,
  },
  { value: 'COMPLETED', label: 'task_form.status.completed', color: TASK_STATUS_CONFIG.COMPLETED.color },
  // To give a task up is no alarm.
  { value: 'CANCELLED', label: 'task_form.status.cancelled', color: '#8E8E93' },
];

export function StatusSelector(props: Props) {
  const { t } = useLocalization();
  return <OptionPills {...props} options={OPTIONS} label={t('task_form.status_label')} />;
}
