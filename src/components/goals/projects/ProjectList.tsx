import { useMemo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { Goal } from '@/domain/goals/goal';
import type { Project } from '@/domain/goals/project';
import { type ProjectSection, projectSections } from '@/domain/goals/projectSections';
import type { TaskStatus } from '@/domain/tasks/task';
import { useRecentTasks } from '@/hooks/goals/useRecentTasks';
import type { ListLoad } from '@/hooks/shell/useListLoad';
import { AllGoalsRow } from './AllGoalsRow';
import { ProjectItem } from './ProjectItem';
import { ProjectItemCompact } from './ProjectItemCompact';
import { ProjectSectionHeader } from './ProjectSectionHeader';

export type ProjectsViewMode = 'detailed' | 'compact';

interface Props {
  projects: readonly Project[];
  goals: readonly Goal[];
  viewMode: ProjectsViewMode;
  load: Pick<ListLoad, 'state' | 'failure' | 'refreshing'>;
  onProjectPress: (project: Project) => void;
  onGoalPress: (goalId: number) => void;
  onRefresh: () => void;
  onToggleTaskStatus: (taskId: number, status: TaskStatus) => Promise<void>;
}

/** The open projects under the goals that they serve. */
export function ProjectList(props: Props) {
  const { projects, goals, viewMode, load, onProjectPress, onGoalPress, onRefresh } = props;
  const { t } = useLocalization();
  const isDetailed = viewMode === 'detailed';
  const { recentOf, toggle } = useRecentTasks(projects, isDetailed, props.onToggleTaskStatus);
  const rows = useMemo(
    () => projectSections(projects, goals, t('projects.others')).flatMap(rowsOf),
    [projects, goals, t],
  );
  return (
    <RecordListScreen
      items={rows}
      keyOf={keyOf}
      load={{ ...load, fetch: onRefresh, refresh: onRefresh }}
      failedText="errors.projects_load_failed"
      getItemType={({ kind }) => kind}
      maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
      ListHeaderComponent={AllGoalsRow}
      empty={
        <ScreenMessage doodle="book" title={t('projects.empty_title')} text={t('projects.empty_subtitle')} />
      }
      renderItem={(row, { isFirst }) => {
        if (row.kind === 'goal') {
          const { title, color, category, goalId } = row.section;
          return (
            <ProjectSectionHeader {...{ title, color, category, goalId, isFirst }} onPress={onGoalPress} />
          );
        }
        if (row.kind === 'empty') return <EmptyGoal onPress={() => onGoalPress(row.goalId)} />;
        const { project, groupStart, groupEnd } = row;
        return isDetailed ? (
          <ProjectItem
            project={project}
            onPress={onProjectPress}
            recentTasks={recentOf(project)}
            onToggleTaskStatus={toggle}
          />
        ) : (
          <ProjectItemCompact {...{ project, groupStart, groupEnd }} onPress={onProjectPress} />
        );
      }}
    >
      {load.state === 'ready' ? null : (
        <View style={styles.goals}>
          <AllGoalsRow />
        </View>
      )}
    </RecordListScreen>
  );
}

/** The goals may come after the projects, and then stand above them. */
const ANCHORED_TO_NOTHING = { disabled: true };

/** In place of the projects that a goal doesn't have yet. */
function EmptyGoal({ onPress }: { onPress: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.empty,
        { borderColor: withAlpha(colors.textSecondary, 0x66) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text style={[styles.emptyText, { color: colors.textSecondary }]}>{t('projects.empty_subtitle')}</Text>
    </Pressable>
  );
}

type Row =
  | { kind: 'goal'; section: ProjectSection }
  | { kind: 'empty'; goalId: number }
  | { kind: 'project'; project: Project; groupStart: boolean; groupEnd: boolean };

function rowsOf(section: ProjectSection): Row[] {
  const { goalId, data } = section;
  const projects = data.map((project, place) => ({
    kind: 'project' as const,
    project,
    groupStart: place === 0,
    groupEnd: place === data.length - 1,
  }));
  const isEmpty = goalId !== null && data.length === 0;
  return [{ kind: 'goal', section }, ...(isEmpty ? [{ kind: 'empty', goalId } as const] : projects)];
}

function keyOf(row: Row): string {
  if (row.kind === 'project') return `project-${row.project.clientId ?? row.project.id}`;
  return row.kind === 'goal' ? `goal-${row.section.goalId}` : `empty-${row.goalId}`;
}

const styles = StyleSheet.create({
  // Where the list would have it.
  goals: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  empty: {
    alignItems: 'center',
    padding: SPACE.l,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: RADIUS.small,
  },
  emptyText: { fontSize: TEXT_SIZE.small, lineHeight: 18, textAlign: 'center' },
});
