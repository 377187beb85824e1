import { FlashList, type ViewToken } from '@shopify/flash-list';
import { router } from 'expo-router';
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { hideOnDrag } from '@/components/ui/keyboard';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import type { Project } from '@/domain/goals/project';
import { routeText } from '@/domain/shell/routeText';
import { rescheduleMessage } from '@/domain/tasks/rescheduleMessage';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { isNarrowed } from '@/domain/tasks/taskFilterState';
import { rowKeyOf, rowTypeOf, type TaskListRowItem } from '@/domain/tasks/taskListRows';
import { getTaskFilterType, type TaskQuery } from '@/domain/tasks/taskQuery';
import type { TaskStatsSummary } from '@/domain/tasks/taskStats';
import { type TodaysDose, useTodayMedications } from '@/hooks/health/useTodayMedications';
import { useTaskFilters } from '@/hooks/tasks/useTaskFilters';
import { useTaskListData } from '@/hooks/tasks/useTaskListData';
import { TaskListHeader } from '../header/TaskListHeader';
import { OnePulse } from '../rows/UrgentPulse';
import { RefreshBadge } from './RefreshBadge';
import { TaskListEmpty } from './TaskListEmpty';
import { TaskListFooter } from './TaskListFooter';
import { TaskListRow, type TaskListRowActions } from './TaskListRow';
import { useOpenRow } from './useOpenRow';

interface Props {
  /** Of the view that the last query asked for, in their order. */
  tasks: readonly Task[];
  /** That query. */
  query: TaskQuery;
  projects: readonly Project[];
  /** Counts them, which takes longer than a row. */
  readStats: () => TaskStatsSummary;
  weeklyFocusTime: number;
  weeklyGoal: number;
  loading: boolean;
  refreshing: boolean;
  loadingMore: boolean;
  hasMore: boolean;
  /** Answers whether it brought the newest state. */
  onRefresh: () => Promise<boolean>;
  /** Of the first load. */
  onRetry: () => void;
  onLoadMore: () => void;
  onToggleStatus: (taskId: number, status: TaskStatus) => Promise<void>;
  onAdd: () => void;
  onEdit: (task: Task) => void;
  onDelete: (taskId: number) => void;
  onFilterChange: (query: TaskQuery) => void;
  onVisibleTasksChange: (tasks: Task[]) => void;
}

type Row = TaskListRowItem<TodaysDose>;

const LONG = 8;
const NO_ROWS: Row[] = [];

/** The user's tasks with their filters, today's medicine above them. */
export function TaskList(props: Props) {
  const { tasks, projects, loading, refreshing, loadingMore, hasMore } = props;
  const { onRefresh, onLoadMore, onEdit, onDelete } = props;
  const { t } = useLocalization();
  const filtering = useTaskFilters(props.onFilterChange);
  const { filters } = filtering;
  // Like the tasks, it goes by the query: else the press that asks for others would first draw today's without it.
  const {
    doses,
    isUnread,
    toggle: toggleDose,
    refresh: refreshDoses,
  } = useTodayMedications(!isNarrowed(props.query, filters));
  const data = useTaskListData({
    tasks,
    category: filters.category,
    projectId: filters.projectId,
    isToday: getTaskFilterType(props.query) === 'TODAY',
    doses,
    onToggleStatus: props.onToggleStatus,
  });
  const { getOverdueTasks } = data;
  // Doses that came later would push the tasks from under the finger.
  const rows = isUnread ? NO_ROWS : data.rows;
  const { closeOpenRow, ...openRow } = useOpenRow();
  const [refreshes, setRefreshes] = useState(0);
  const scrollEnd = useScrollEnd();
  const list = useKeyedList(rows, rowKeyOf);

  const refresh = async () => {
    void refreshDoses();
    if (await onRefresh()) setRefreshes((count) => count + 1);
  };
  const loadMore = () => {
    if (!loading && !loadingMore && hasMore) onLoadMore();
  };
  const reschedule = useCallback(() => {
    const prefilledMessage = rescheduleMessage(getOverdueTasks(), t);
    router.push({
      pathname: '/(app)/(chat)/chat',
      params: { prefilledMessage: routeText(prefilledMessage) },
    });
  }, [getOverdueTasks, t]);

  const actions: TaskListRowActions = useMemo(
    () => ({
      onToggleStatus: data.toggle,
      onTaskPress: openTask,
      onEdit,
      onDelete,
      onAIReschedule: reschedule,
      onSwipeableWillOpen: openRow.willOpen,
      onSwipeableClose: openRow.didClose,
      onToggleMedication: toggleDose,
      onToggleOlderOverdue: data.toggleOlderOverdue,
    }),
    [
      data.toggle,
      onEdit,
      onDelete,
      reschedule,
      openRow.willOpen,
      openRow.didClose,
      toggleDose,
      data.toggleOlderOverdue,
    ],
  );
  const renderItem = useCallback(
    ({ item }: { item: Row }) => <TaskListRow item={item} {...actions} />,
    [actions],
  );
  const noteVisible = useVisibleTasks(props.onVisibleTasksChange);

  return (
    <View style={styles.fill}>
      <OnePulse>
        <FlashList
          {...list}
          overrideProps={{ ...list.overrideProps, estimatedRowHeight: ROW_HEIGHT }}
          renderItem={renderItem}
          getItemType={rowTypeOf}
          maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={hideOnDrag}
          showsVerticalScrollIndicator={false}
          onScrollBeginDrag={closeOpenRow}
          onEndReached={loadMore}
          onEndReachedThreshold={0.3}
          onViewableItemsChanged={noteVisible}
          viewabilityConfig={MOSTLY_SEEN}
          contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
          ListHeaderComponent={
            <TaskListHeader
              filtering={filtering}
              tasks={tasks}
              projects={projects}
              readStats={props.readStats}
              weeklyFocusTime={props.weeklyFocusTime}
              weeklyGoal={props.weeklyGoal}
              onTaskPress={openTask}
            />
          }
          ListEmptyComponent={
            <TaskListEmpty
              isLoading={loading || refreshing || isUnread}
              // Whoever has no task yet needs no word on filters.
              hasFilters={rows.length === 0 && filtering.hasActiveFilters && props.readStats().total > 0}
              onAdd={props.onAdd}
              onRetry={props.onRetry}
            />
          }
          ListFooterComponent={
            <TaskListFooter
              loadingMore={loadingMore}
              hasMore={hasMore}
              taskCount={data.taskCount}
              onLoadMore={loadMore}
              showArchiveLink={filters.isRecurringOnly}
              showEndMarker={
                rows.length >= LONG && !rows.some(({ overdueToggle }) => overdueToggle?.expanded === false)
              }
            />
          }
        />
      </OnePulse>
      {refreshes > 0 ? <RefreshBadge key={refreshes} /> : null}
    </View>
  );
}

function openTask({ id, isRecurrenceTemplate }: Task): void {
  router.push(isRecurrenceTemplate ? `/recurring-task/${id}` : `/task/${id}`);
}

/** Tells which tasks are on screen, each time that they are others. */
function useVisibleTasks(onChange: (tasks: Task[]) => void) {
  const last = useRef('');
  return useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Row>[] }) => {
      const tasks = viewableItems.flatMap(({ item }) => item.task ?? []);
      const ids = tasks.map(({ id }) => id).join();
      if (ids === last.current) return;
      last.current = ids;
      onChange(tasks);
    },
    [onChange],
  );
}

/** The list would follow the task on top to its place among the finished ones. */
const ANCHORED_TO_NOTHING = { disabled: true };
/** Of a task with a time: the first screenful comes in one go then. */
const ROW_HEIGHT = 64;
const MOSTLY_SEEN = { itemVisiblePercentThreshold: 60 };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.xs },
});
