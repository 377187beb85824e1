import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PillButton } from '@/components/ui/dialogs';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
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

function Message({ doodle, title, text, children }: MessageProps) {
  const { colors, currentTheme } = useThemeContext();
  return (
    <View style={styles.box}>
      <DoodleIcon name={doodle} size={64} dark={currentTheme === 'dark'} />
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      {text ? <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text> : null}
      {children ? <View style={styles.button}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: 64, paddingHorizontal: 32, gap: 10 },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '600', textAlign: 'center' },
  button: { marginTop: 10, minWidth: 160 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
