import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PRIORITY_CONFIG, type TaskPriority } from '@/domain/tasks/task';
import { OptionPills, type PillOption } from './OptionPills';

interface Props {
  value: TaskPriority | null | undefined;
  onChange: (priority: TaskPriority) => void;
  layout?: 'auto' | 'single-line';
}

const OPTIONS: readonly PillOption<TaskPriority>[] = [
  { value: 'LOW', label: 'task_form.priority.low', color: PRIORITY_CONFIG.LOW.color },
  { value: 'MEDIUM', label: 'task_form.priority.medium', color: PRIORITY_CONFIG.MEDIUM.color },
  { value: 'HIGH', label: 'task_form.priority.high', color: PRIORITY_CONFIG.HIGH.color },
  { value: 'URGENT', label: 'task_form.priority.urgent', color: PRIORITY_CONFIG.URGENT.color },
];

export function PrioritySelector(props: Props) {
  const { t } = useLocalization();
  return <OptionPills {...props} options={OPTIONS} label={t('task_form.priority_label')} />;
}
