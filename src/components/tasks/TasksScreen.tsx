import { type Href, router, useIsFocused } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ProjectList, type ProjectsViewMode } from '@/components/goals/projects/ProjectList';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header, HeaderParts } from '@/components/ui/header';
import { offStage } from '@/components/ui/keyboard';
import { withReturnTo } from '@/components/ui/navigation';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { Project } from '@/domain/goals/project';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { FIRST_FILTERS, taskQueryOf } from '@/domain/tasks/taskFilterState';
import { taskFormParams } from '@/domain/tasks/taskForm';
import { readUserClock } from '@/hooks/calendar/useUserClock';
import { useFocusData } from '@/hooks/focus/useFocusData';
import { useFreshFigures } from '@/hooks/goals/useFreshFigures';
import { useProjects } from '@/hooks/goals/useProjects';
import { useHeldRecords } from '@/hooks/shell/useRecordList';
import { useTasks } from '@/hooks/tasks/useTasks';
import { afterInteractions } from '@/platform/afterInteractions';
import { goals } from '@/sync/goals/goals';
import { HeaderTitleDropdown } from './header/HeaderTitleDropdown';
import { TaskList } from './list/TaskList';

type TabView = 'tasks' | 'projects';

const HERE = '/(app)/(tasks)/tasks';

/** The tasks tab: the user's tasks, and their projects behind them. */
export function TasksScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showSuccess } = useToast();
  const [view, setView] = useState<TabView>('tasks');
  const [hasProjectsPane, setHasProjectsPane] = useState(false);
  const [firstQuery] = useState(() => taskQueryOf(FIRST_FILTERS, readUserClock().today));
  const tasks = useTasks(firstQuery);
  const [projectsMode, setProjectsMode] = useState<ProjectsViewMode>('detailed');
  const { projects, ...projectsLoad } = useProjects();
  const { records: allGoals, ...goalsLoad } = useHeldRecords(goals);
  const { fetch: fetchProjects, refresh: refreshProjects } = projectsLoad;
  const { fetch: fetchGoals } = goalsLoad;
  const { weeklyFocusTime, weeklyGoal } = useFocusData().focusData;

  const { toggleTaskStatus, removeTask } = tasks;
  const toggleStatus = useCallback(
    async (taskId: number, status: TaskStatus) => {
      await toggleTaskStatus(taskId, status);
      if (status === 'COMPLETED') showSuccess(t('tasks.complete_success'), t('tasks.complete_success_desc'));
    },
    [toggleTaskStatus, showSuccess, t],
  );
  const remove = useCallback((taskId: number) => void removeTask(taskId), [removeTask]);

  const change = useCallback((next: TabView) => {
    setView(next);
    if (next === 'projects') setHasProjectsPane(true);
  }, []);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || view !== 'projects') return;
    // What is known is drawn first.
    return afterInteractions(() => {
      void fetchProjects();
      void fetchGoals();
    });
  }, [isFocused, view, fetchProjects, fetchGoals]);
  useFreshFigures(fetchProjects);
  const refreshAll = useCallback(() => {
    void fetchGoals();
    void refreshProjects();
  }, [fetchGoals, refreshProjects]);
  const pane = (of: TabView) => ({
    ...offStage(of !== view),
    style: [styles.pane, of !== view && styles.hidden],
  });
  return (
    <View testID="tasks-screen" style={[styles.screen, { backgroundColor: colors.background }]}>
      <HeaderParts
        title={
          <HeaderTitleDropdown
            currentView={view}
            onViewChange={change}
            options={[
              { id: 'tasks', title: t('tasks.title'), icon: 'checkbox-outline' },
              { id: 'projects', title: t('projects.title'), icon: 'folder-outline' },
            ]}
          />
        }
        left={
          view === 'tasks' ? (
            <Header.ViewToggleButton isCalendarView={false} onPress={() => open('/calendar')} />
          ) : (
            <Header.Button
              icon={projectsMode === 'detailed' ? 'list' : 'th-large'}
              size={20}
              accessibilityLabel={t(
                projectsMode === 'detailed' ? 'projects.show_compact' : 'projects.show_detailed',
              )}
              onPress={() => {
                Keyboard.dismiss();
                setProjectsMode(projectsMode === 'detailed' ? 'compact' : 'detailed');
              }}
            />
          )
        }
        right={
          view === 'tasks' ? (
            <Header.AddButton
              testID="create-task-fab"
              accessibilityLabel={t('tasks.add_task')}
              onPress={addTask}
            />
          ) : (
            <Header.AddButton
              testID="create-project-fab"
              accessibilityLabel={t('projects.add_project')}
              onPress={() => open('/project-form')}
            />
          )
        }
      />
      <View {...pane('tasks')}>
        <TaskList
          tasks={tasks.tasks}
          query={tasks.currentFilters}
          readStats={tasks.readTaskStats}
          projects={projects}
          weeklyFocusTime={weeklyFocusTime}
          weeklyGoal={weeklyGoal}
          loading={tasks.loading}
          refreshing={tasks.refreshing}
          loadingMore={tasks.loadingMore}
          hasMore={tasks.hasMore}
          onRefresh={tasks.refreshTasksWithStats}
          onRetry={tasks.loadTasks}
          onLoadMore={tasks.loadMoreTasks}
          onToggleStatus={toggleStatus}
          onAdd={addTask}
          onEdit={editTask}
          onDelete={remove}
          onFilterChange={tasks.updateFilters}
          onVisibleTasksChange={tasks.handleVisibleTasksChange}
        />
      </View>
      {hasProjectsPane ? (
        <View {...pane('projects')}>
          <ProjectList
            projects={projects}
            goals={allGoals}
            viewMode={projectsMode}
            load={projectsLoad}
            onProjectPress={openProject}
            onGoalPress={openGoal}
            onRefresh={refreshAll}
            onToggleTaskStatus={toggleStatus}
          />
        </View>
      ) : null}
    </View>
  );
}

function open(to: Href): void {
  Keyboard.dismiss();
  router.push(to);
}

const openProject = ({ id }: Project) => router.push(`/project/${id}`);
const openGoal = (id: number) => router.push(`/goal/${id}`);

const addTask = () => open({ pathname: '/task-form', params: withReturnTo({}, HERE) });

const editTask = (task: Task) =>
  open({ pathname: '/task-form', params: withReturnTo(taskFormParams(task), HERE) });

const styles = StyleSheet.create({
  screen: { flex: 1 },
  pane: { ...StyleSheet.absoluteFill },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
