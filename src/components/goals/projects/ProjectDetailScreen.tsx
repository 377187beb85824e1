import { router, Stack } from 'expo-router';
import { useEffect } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { TaskItemCompact } from '@/components/tasks/rows/TaskItemCompact';
import { Header } from '@/components/ui/header';
import { GroupedRow } from '@/components/ui/list/GroupedRow';
import { displayProgress } from '@/domain/goals/goal';
import { withCounts } from '@/domain/goals/linkedTasks';
import type { Project } from '@/domain/goals/project';
import { isNamed } from '@/domain/records/recordWrites';
import { useFreshFigures } from '@/hooks/goals/useFreshFigures';
import { useLinkedTasks } from '@/hooks/goals/useLinkedTasks';
import { useProjectMemory } from '@/hooks/goals/useProjectMemory';
import type { ListLoad } from '@/hooks/shell/useListLoad';
import { useOneRecord } from '@/hooks/shell/useOneRecord';
import { goals } from '@/sync/goals/goals';
import { loadMilestones, milestones } from '@/sync/goals/milestones';
import { projects } from '@/sync/goals/projects';
import { syncIncremental } from '@/sync/syncEngine';
import { ProjectOverviewCard } from '../overview/ProjectOverviewCard';
import { TitledPart } from '../TitledPart';
import { LinkedTasksSection } from './LinkedTasksSection';
import { ProjectMemoryCard } from './ProjectMemoryCard';

/** One project: how far it is, what comes next, and all its tasks. */
export function ProjectDetailScreen({ id }: { id?: string }) {
  const { record: project, ...load } = useOneRecord(projects, Number(id) || 0);
  const edit = () => project && router.push({ pathname: '/project-form', params: { id: `${project.id}` } });
  return (
    <>
      <Stack.Screen
        options={{
          headerTitle: () => null,
          headerRight: () => (project ? <Header.EditButton onPress={edit} /> : null),
        }}
      />
      {project ? (
        <KnownProject project={project} load={load} />
      ) : (
        <OneRecordScreen load={load} failedText="errors.project_load_failed" onRefresh={load.refresh}>
          {() => null}
        </OneRecordScreen>
      )}
    </>
  );
}

function KnownProject({ project, load }: { project: Project; load: ListLoad }) {
  const { t } = useLocalization();
  const { id, goalId, color } = project;
  const goal = goals.useRecord(goalId ?? 0) ?? (project.goal?.id === goalId ? project.goal : undefined);
  const own = milestones.useRecords().filter(({ projectId }) => isNamed(projectId, project));
  const { memory, fetch: fetchMemory } = useProjectMemory(id);
  const tasks = useLinkedTasks(project);
  const shown = withCounts(project, tasks);
  useFreshFigures(load.fetch);
  useEffect(() => {
    void askMilestones(id);
  }, [id]);

  const refresh = () => {
    void load.refresh();
    void fetchMemory();
    void askMilestones(id);
    void syncIncremental(['tasks'], undefined, { skipThresholdCheck: true });
  };
  return (
    <OneRecordScreen
      load={load}
      failedText="errors.project_load_failed"
      onRefresh={refresh}
      onScroll={tasks.pageIn}
    >
      {() => (
        <>
          <ProjectOverviewCard
            project={shown}
            progress={displayProgress(shown)}
            goal={goal}
            onGoalPress={openGoal}
          />
          {tasks.nextUpTask ? (
            <TitledPart title={t('projects.next_up')}>
              <GroupedRow isFirst isLast>
                <TaskItemCompact
                  grouped
                  highlightFocus
                  task={tasks.nextUpTask}
                  onToggleStatus={tasks.toggleStatus}
                  onPress={tasks.openTask}
                />
              </GroupedRow>
            </TitledPart>
          ) : null}
          <ProjectMemoryCard
            memory={memory}
            milestones={own}
            accentColor={color}
            onOpen={() => router.push(`/project-memory/${id}`)}
          />
          <LinkedTasksSection tasks={tasks} />
        </>
      )}
    </OneRecordScreen>
  );
}

/** What the device holds of them stays when it fails. */
const askMilestones = (projectId: number) =>
  loadMilestones(projectId).catch((error) => console.log('[Milestones] Not loaded:', error));

const openGoal = (id: number) => router.push(`/goal/${id}`);
