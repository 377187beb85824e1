import { FlashList } from '@shopify/flash-list';
import { useMemo } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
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
  const scrollEnd = useScrollEnd();
  const isDetailed = viewMode === 'detailed';
  const { recentOf, toggle } = useRecentTasks(projects, isDetailed, props.onToggleTaskStatus);
  const rows = useMemo(
    () => projectSections(projects, goals, t('projects.others')).flatMap(rowsOf),
    [projects, goals, t],
  );
  const list = useKeyedList(rows, keyOf);
  const renderItem = ({ item, index }: { item: Row; index: number }) => {
    if (item.kind === 'goal') {
      const { title, color, category, goalId } = item.section;
      return (
        <ProjectSectionHeader
          {...{ title, color, category, goalId }}
          isFirst={index === 0}
          onPress={onGoalPress}
        />
      );
    }
    if (item.kind === 'empty') return <EmptyGoal onPress={() => onGoalPress(item.goalId)} />;
    const { project, groupStart, groupEnd } = item;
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
  };
  return (
    <FlashList
      {...list}
      renderItem={renderItem}
      getItemType={({ kind }) => kind}
      extraData={recentOf}
      maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
      contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
      refreshControl={<PullToRefresh refreshing={load.refreshing} onRefresh={onRefresh} />}
      ListHeaderComponent={AllGoalsRow}
      ListEmptyComponent={
        load.state === 'loading' ? (
          <ListLoading />
        ) : load.state === 'failed' ? (
          <LoadFailed title={t('errors.projects_load_failed')} failure={load.failure} onRetry={onRefresh} />
        ) : (
          <ScreenMessage
            doodle="book"
            title={t('projects.empty_title')}
            text={t('projects.empty_subtitle')}
          />
        )
      }
    />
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
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  empty: {
    alignItems: 'center',
    padding: SPACE.l,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: RADIUS.small,
  },
  emptyText: { fontSize: TEXT_SIZE.small, lineHeight: 18, textAlign: 'center' },
});
