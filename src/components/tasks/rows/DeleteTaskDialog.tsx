import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import type { Task } from '@/domain/tasks/task';

interface Props {
  task: Pick<Task, 'title'>;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks before a task goes. A row has one only while it is open. */
export function DeleteTaskDialog({ task, onConfirm, onCancel }: Props) {
  const { t } = useLocalization();
  return (
    <ConfirmDialog
      visible
      type="danger"
      title={t('tasks.actions.confirm_delete_title')}
      message={t('tasks.actions.confirm_delete_message', { title: task.title })}
      confirmText={t('tasks.actions.delete')}
      cancelText={t('tasks.actions.cancel')}
      onConfirm={onConfirm}
      onCancel={onCancel}
    />
  );
}
