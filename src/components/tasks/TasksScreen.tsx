import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { RefreshControl, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { ToastFree, useToast } from '@/components/ui/toast';
import { isFinished, type Task } from '@/domain/tasks/task';
import { isRecurringInstance } from '@/domain/tasks/taskStatus';
import { useTasks } from '@/hooks/tasks/useTasks';
import { notify } from '@/platform/haptics';
import { useCompletionPromptStore } from '@/store/completionPrompt';
import { QuickAddField } from './list/QuickAddField';
import { TaskEditDialog } from './list/TaskEditDialog';
import { TaskRow } from './list/TaskRow';
import { TasksInstead } from './list/TasksInstead';
import { type TaskListItem, useTaskRows } from './list/useTaskRows';

/** The user's tasks in one plain list: what is open, and what is done below it. */
export function TasksScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError, showSuccess } = useToast();
  const {
    tasks,
    loading,
    refreshing,
    loadTasks,
    refreshTasks,
    addTask,
    editTask,
    removeTask,
    toggleTaskStatus,
  } = useTasks();
  const { items, holdStill, letGo } = useTaskRows(tasks);
  const list = useKeyedList(items, keyOf);
  const scrollEnd = useScrollEnd();
  const [edited, setEdited] = useState<Task | null>(null);
  const [deleted, setDeleted] = useState<Task | null>(null);

  const add = (title: string) => {
    letGo();
    void addTask({ title });
    // In a long list its row may be out of sight.
    showSuccess(t('task_form.task_created'));
  };
  const toggle = (task: Task) => {
    holdStill();
    const isReopened = isFinished(task.status);
    void toggleTaskStatus(task.id, isReopened ? 'PENDING' : 'COMPLETED');
    if (isReopened) return;
    notify('success');
    useCompletionPromptStore.getState().show({ taskId: task.id, subject: task.title });
  };
  const askToDelete = (task: Task) => {
    // A repeating one brings a question of its own.
    if (isRecurringInstance(task)) void removeTask(task.id, { task });
    else setDeleted(task);
  };
  const refresh = async () => {
    if (!(await refreshTasks())) showError(t('common.refresh_failed'), t('common.check_network'));
  };

  const renderItem = ({ item }: { item: TaskListItem }) =>
    item.kind === 'task' ? (
      <TaskRow task={item.task} onToggle={toggle} onEdit={setEdited} onDelete={askToDelete} />
    ) : (
      <Text accessibilityRole="header" style={[styles.heading, { color: colors.textSecondary }]}>
        {`${t('tasks.filter.completed_tasks_divider')} · ${item.count}`}
      </Text>
    );

  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <ToastFree style={styles.top}>
        <QuickAddField onAdd={add} />
      </ToastFree>
      {items.length === 0 ? (
        <TasksInstead isLoading={loading} onRetry={loadTasks} />
      ) : (
        <FlashList
          {...list}
          renderItem={renderItem}
          getItemType={({ kind }) => kind}
          maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={[styles.list, { paddingBottom: scrollEnd }]}
          refreshControl={
            <RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={colors.primary} />
          }
        />
      )}
      {edited ? (
        <TaskEditDialog
          task={edited}
          onSave={(changes) => void editTask(edited.id, changes)}
          onClose={() => setEdited(null)}
        />
      ) : null}
      <ConfirmDialog
        visible={deleted !== null}
        type="danger"
        title={t('tasks.actions.confirm_delete_title')}
        message={t('tasks.actions.confirm_delete_message', { title: deleted?.title ?? '' })}
        confirmText={t('tasks.actions.delete')}
        onCancel={() => setDeleted(null)}
        onConfirm={() => {
          if (deleted) void removeTask(deleted.id, { task: deleted });
          setDeleted(null);
        }}
      />
    </View>
  );
}

/** Stays the same when the service gives a new task its id. */
const keyOf = (item: TaskListItem) =>
  item.kind === 'task' ? item.task.clientId || String(item.task.id) : item.kind;

/** The list would follow the task on top to its place among the finished ones. */
const ANCHORED_TO_NOTHING = { disabled: true };

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s, paddingBottom: SPACE.m },
  list: { paddingLeft: SPACE.s, paddingRight: SPACE.s },
  heading: {
    fontSize: TEXT_SIZE.small,
    fontWeight: '600',
    paddingHorizontal: SPACE.s,
    paddingTop: SPACE.xl,
    paddingBottom: SPACE.s,
  },
});
