import { StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PillButton } from '@/components/ui/dialogs';
import { DoodleIcon } from '@/components/ui/doodles';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useTaskListStore } from '@/store/taskList';

interface Props {
  isLoading: boolean;
  hasFilters: boolean;
  onRetry: () => void;
}

/** What stands in place of an empty list: that it loads, that it could not, or that there is nothing to do. */
export function TaskListEmpty({ isLoading, hasFilters, onRetry }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isKnown = useTaskListStore((state) => state.isInitialized);
  if (isLoading) return <ListLoading />;
  const [title, text] = !isKnown
    ? [t('errors.api.fetch_failed'), t('common.check_network')]
    : hasFilters
      ? [t('tasks.empty_state'), t('tasks.filter.no_results_subtitle')]
      : [t('tasks.stats.no_tasks_yet'), t('tasks.add_task')];
  return (
    <View style={styles.box}>
      <DoodleIcon name={isKnown ? 'checklist' : 'alert'} size={64} dark={currentTheme === 'dark'} />
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text>
      {isKnown ? null : <PillButton text={t('common.retry')} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: 64, paddingHorizontal: 32, gap: 10 },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
