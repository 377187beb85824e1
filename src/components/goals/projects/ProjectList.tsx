import { useMemo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { SectionedListScreen } from '@/components/shell/SectionedListScreen';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { Goal } from '@/domain/goals/goal';
import type { Project } from '@/domain/goals/project';
import { projectSections } from '@/domain/goals/projectSections';
import { keyOfRecord } from '@/domain/records/recordWrites';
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
  const sections = useMemo(
    () =>
      projectSections(projects, goals, t('projects.others')).map((section) => ({
        ...section,
        key: `${section.goalId}`,
      })),
    [projects, goals, t],
  );
  return (
    <SectionedListScreen
      sections={sections}
      keyOf={keyOfRecord}
      rowHeight={ROW_HEIGHT}
      load={{ ...load, fetch: onRefresh, refresh: onRefresh }}
      failedText="errors.projects_load_failed"
      ListHeaderComponent={AllGoalsRow}
      empty={
        <ScreenMessage doodle="book" title={t('projects.empty_title')} text={t('projects.empty_subtitle')} />
      }
      renderHeading={({ title, color, category, goalId, items }, isFirst) => (
        <>
          <ProjectSectionHeader {...{ title, color, category, goalId, isFirst }} onPress={onGoalPress} />
          {goalId === null || items.length > 0 ? null : <EmptyGoal onPress={() => onGoalPress(goalId)} />}
        </>
      )}
      renderItem={(project, { isFirst, isLast }) =>
        isDetailed ? (
          <ProjectItem
            project={project}
            onPress={onProjectPress}
            recentTasks={recentOf(project)}
            onToggleTaskStatus={toggle}
          />
        ) : (
          <ProjectItemCompact
            project={project}
            groupStart={isFirst}
            groupEnd={isLast}
            onPress={onProjectPress}
          />
        )
      }
    >
      {load.state === 'ready' ? null : (
        <View style={styles.goals}>
          <AllGoalsRow />
        </View>
      )}
    </SectionedListScreen>
  );
}

/** Of cards with three tasks and the headings between them. */
const ROW_HEIGHT = 160;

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
