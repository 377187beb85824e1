import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { useTaskListStore } from '@/store/taskList';

/** What stands in place of an empty list: that it loads, that it could not, or that there is nothing to do. */
export function TasksInstead({ isLoading, onRetry }: { isLoading: boolean; onRetry: () => void }) {
  const { t } = useLocalization();
  const isKnown = useTaskListStore((state) => state.isInitialized);
  if (isLoading) return <ListLoading />;
  if (!isKnown) {
    return (
      <ScreenMessage
        doodle="alert"
        title={t('errors.api.fetch_failed')}
        text={t('common.check_network')}
        action={t('common.retry')}
        onAction={onRetry}
      />
    );
  }
  return (
    <ScreenMessage doodle="checklist" title={t('tasks.empty_state')} text={t('tasks.stats.no_tasks_yet')} />
  );
}
