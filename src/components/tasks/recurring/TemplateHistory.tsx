import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { DateRangeDivider } from '@/components/tasks/dividers/DateRangeDivider';
import { TaskItemCompact } from '@/components/tasks/rows/TaskItemCompact';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { completionRuns } from '@/domain/tasks/completionRuns';
import type { Task, TaskStatus } from '@/domain/tasks/task';

interface Props {
  instances: readonly Task[];
  isLoading: boolean;
  onToggle: (id: number, status: TaskStatus) => void;
  onPress: (instance: Task) => void;
}

/** The occurrences of a series that are done, by their days. */
export function TemplateHistory({ instances, isLoading, onToggle, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const surface = { backgroundColor: colors.card.background };
  if (isLoading) return <Spinner size="small" color={colors.textSecondary} style={styles.loading} />;
  if (instances.length === 0) {
    return (
      <View style={[styles.card, styles.empty, surface]}>
        <Text style={{ color: colors.textSecondary }}>{t('tasks.empty_state')}</Text>
      </View>
    );
  }
  return completionRuns(instances).map(({ labelKey, tasks }) => (
    <View key={tasks[0]?.id}>
      <DateRangeDivider label={t(labelKey)} />
      <View style={[styles.card, surface]}>
        {tasks.map((task, index) => (
          <View key={task.id}>
            {index > 0 ? <View style={[styles.line, { backgroundColor: colors.divider }]} /> : null}
            <TaskItemCompact task={task} grouped onToggleStatus={onToggle} onPress={onPress} />
          </View>
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  loading: { marginVertical: SPACE.xl },
  card: { borderRadius: RADIUS.paper, overflow: 'hidden' },
  empty: { alignItems: 'center', padding: SPACE.xl },
  line: { height: StyleSheet.hairlineWidth, marginLeft: 52 },
});
