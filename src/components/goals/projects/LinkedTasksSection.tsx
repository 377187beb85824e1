import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import { SegmentedTabs } from '@/components/ui/tabs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { TaskTab, useLinkedTasks } from '@/hooks/goals/useLinkedTasks';
import { QuickAddRow } from '../QuickAddRow';
import { ProjectTaskRow } from './ProjectTaskRow';

const TABS: TaskTab[] = ['open', 'completed'];

/** The tasks of a project, to do and done, with a row to add one. */
export function LinkedTasksSection({ tasks }: { tasks: ReturnType<typeof useLinkedTasks> }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { taskTab, openCount, completedCount, visibleTabTasks: rows } = tasks;
  const isOpenTab = taskTab === 'open';
  const empty = isOpenTab
    ? openCount === 0 && t('projects.all_tasks_done')
    : rows.length === 0 && t('projects.no_completed_tasks');
  return (
    <View>
      <View style={styles.header}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {t('projects.tasks_title')}
        </Text>
        <SegmentedTabs
          value={taskTab}
          options={TABS}
          labels={{
            open: `${t('projects.tab_open')}  ${openCount}`,
            completed: `${t('projects.tab_completed')}  ${completedCount}`,
          }}
          onChange={tasks.changeTab}
          style={styles.tabs}
        />
      </View>
      {rows.map((task, place) => (
        <ProjectTaskRow
          key={task.clientId ?? task.id}
          task={task}
          isFirst={place === 0}
          isLast={!isOpenTab && place === rows.length - 1}
          tasks={tasks}
        />
      ))}
      {isOpenTab ? (
        <GroupedRow isFirst={rows.length === 0} isLast>
          <QuickAddRow placeholder={t('projects.add_task_placeholder')} onAdd={tasks.add} />
        </GroupedRow>
      ) : null}
      {empty ? <Text style={[styles.empty, { color: colors.textSecondary }]}>{empty}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l, marginBottom: SPACE.m },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '700' },
  tabs: { flex: 1 },
  empty: { paddingVertical: SPACE.l, fontSize: TEXT_SIZE.small, lineHeight: 18, textAlign: 'center' },
});
