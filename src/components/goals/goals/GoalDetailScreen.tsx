import { router, Stack } from 'expo-router';
import { useCallback } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { showAlert } from '@/components/ui/dialogs';
import { Header } from '@/components/ui/header';
import { displayProgress, type GoalStatus } from '@/domain/goals/goal';
import type { Project } from '@/domain/goals/project';
import { isNamed } from '@/domain/records/recordWrites';
import { useFreshFigures } from '@/hooks/goals/useFreshFigures';
import { useProjects } from '@/hooks/goals/useProjects';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { useOneRecord } from '@/hooks/shell/useOneRecord';
import { goals } from '@/sync/goals/goals';
import { GoalOverviewCard } from '../overview/GoalOverviewCard';
import { ProjectItemCompact } from '../projects/ProjectItemCompact';
import { TitledPart } from '../TitledPart';
import { AddProjects } from './AddProjects';
import { GoalStateButtons } from './GoalStateButtons';

/** One goal and the projects that lead to it. */
export function GoalDetailScreen({ id }: { id?: string }) {
  const { t } = useLocalization();
  const { record: goal, ...load } = useOneRecord(goals, Number(id) || 0);
  const { projects, refresh: refreshProjects, fetch: fetchProjects } = useProjects();
  const { refresh, fetch } = load;
  const refreshAll = useCallback(() => {
    void refresh();
    void refreshProjects();
  }, [refresh, refreshProjects]);
  // The goal's progress and its projects' figures tell of the same tasks, so neither is asked for alone.
  const fetchAll = useCallback(async () => {
    await Promise.all([fetch(), fetchProjects()]);
  }, [fetch, fetchProjects]);
  useFreshFigures(fetchAll);
  useEachReturn(fetchProjects);
  const isOwn = ({ goalId }: Project) => !!goal && goalId !== null && isNamed(goalId, goal);
  const own = projects.filter(isOwn);
  const setStatus = (status: GoalStatus) => {
    if (!goal) return;
    goals.update(goal.id, { status }).catch(() => {
      showAlert(t('goals.alert_error'), t('goals.alert_status_failed'));
    });
  };
  return (
    <>
      <Stack.Screen
        options={{
          headerTitle: () => null,
          headerRight: () =>
            goal ? (
              <Header.EditButton
                onPress={() => router.push({ pathname: '/goal-form', params: { id: `${goal.id}` } })}
              />
            ) : null,
        }}
      />
      <OneRecordScreen load={load} failedText="errors.goal_load_failed" onRefresh={refreshAll}>
        {() =>
          goal ? (
            <>
              <GoalOverviewCard goal={goal} progress={displayProgress(goal)} projects={own} />
              <TitledPart title={t('projects.title')}>
                {own.map((project, place) => (
                  <ProjectItemCompact
                    key={project.clientId ?? project.id}
                    project={project}
                    groupStart={place === 0}
                    groupEnd={false}
                    onPress={openProject}
                  />
                ))}
                <AddProjects
                  goalId={goal.id}
                  isFirst={own.length === 0}
                  others={projects.filter((project) => !isOwn(project))}
                  onLinked={fetchAll}
                />
              </TitledPart>
              <GoalStateButtons status={goal.status} onChange={setStatus} />
            </>
          ) : null
        }
      </OneRecordScreen>
    </>
  );
}

const openProject = ({ id }: Project) => router.push(`/project/${id}`);
