import type { PropsWithChildren } from 'react';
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
  if (!isKnown) {
    return (
      <Message doodle="alert" title={t('errors.api.fetch_failed')} text={t('common.check_network')}>
        <PillButton text={t('common.retry')} onPress={onRetry} />
      </Message>
    );
  }
  if (hasFilters) {
    return (
      <Message
        doodle="checklist"
        title={t('tasks.empty_state')}
        text={t('tasks.filter.no_results_subtitle')}
      />
    );
  }
  return (
    <Message doodle="checklist" title={t('tasks.stats.no_tasks_yet')}>
      {onAdd ? <PillButton text={t('tasks.add_task')} onPress={onAdd} /> : null}
    </Message>
  );
}

interface MessageProps extends PropsWithChildren {
  doodle: DoodleName;
  title: string;
  text?: string;
}

function Message({ doodle, ...message }: MessageProps) {
  const { currentTheme } = useThemeContext();
  return (
    <ListMessage
      {...message}
      picture={<DoodleIcon name={doodle} size={64} dark={currentTheme === 'dark'} />}
    />
  );
}
