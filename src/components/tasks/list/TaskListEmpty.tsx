import { ListLoadFailed } from '@/components/shell/ListLoadFailed';
import { ListLoading } from '@/components/shell/ListLoading';
import { ListMessage } from '@/components/shell/ListMessage';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PillButton } from '@/components/ui/dialogs';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { useThemeContext } from '@/components/ui/theme';
import { useTaskListStore } from '@/store/tasks/taskList';

interface Props {
  isLoading: boolean;
  /** There are tasks, but the filters keep none of them. */
  hasFilters: boolean;
  onRetry: () => void;
  onAdd?: () => void;
}

/** What stands in place of an empty list: that it loads, that it could not, or that there is nothing to do. */
export function TaskListEmpty({ isLoading, hasFilters, onRetry, onAdd }: Props) {
  const { t } = useLocalization();
  const isKnown = useTaskListStore((state) => state.isInitialized);
  if (isLoading) return <ListLoading />;
  if (!isKnown) return <ListLoadFailed picture={<Picture doodle="alert" />} onRetry={onRetry} />;
  const picture = <Picture doodle="checklist" />;
  if (hasFilters) {
    return (
      <ListMessage
        picture={picture}
        title={t('tasks.empty_state')}
        text={t('tasks.filter.no_results_subtitle')}
      />
    );
  }
  return (
    <ListMessage picture={picture} title={t('tasks.stats.no_tasks_yet')}>
      {onAdd ? <PillButton text={t('tasks.add_task')} onPress={onAdd} /> : null}
    </ListMessage>
  );
}

function Picture({ doodle }: { doodle: DoodleName }) {
  const { currentTheme } = useThemeContext();
  return <DoodleIcon name={doodle} size={64} dark={currentTheme === 'dark'} />;
}
