import { type Href, useRouter } from 'expo-router';
import { useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { navigationFallbacks, normalizeReturnTo, replaceBackByPolicy } from '@/components/ui/navigation';
import { useToast } from '@/components/ui/toast';
import type { ScheduleField } from '@/domain/tasks/scheduleEditor';
import { buildTaskEdit, buildTaskInput, type TaskFormRouteParams } from '@/domain/tasks/taskForm';
import { useReminderHint } from '@/hooks/messages/useReminderHint';
import { useLeaveGone } from '@/hooks/shell/useLeaveGone';
import { isDeleted } from '@/sync/tasks/deletedTasks';
import { currentTaskId } from '@/sync/tasks/serviceIds';
import { addTask, editTask, removeTask } from '@/sync/tasks/taskOperations';
import type { TaskForm } from './useTaskFormState';

/** What the buttons of the task form do. */
export function useTaskFormHandlers(params: TaskFormRouteParams, form: TaskForm) {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const hintAtReminders = useReminderHint();
  const router = useRouter();
  const leaveGone = useLeaveGone('task/[id]', params.id, navigationFallbacks.taskForm);
  const [isDeleting, setIsDeleting] = useState(false);
  const [showRecurringEditDialog, setShowRecurringEditDialog] = useState(false);
  const [showDeleteConfirm, setShowDeleteConfirm] = useState(false);
  /** Until the form is gone, so that a second tap makes no second task. */
  const isSaving = useRef(false);
  const { state, setters, filled } = form;
  // Read here, so that the schedule isn't drawn anew at each letter of the title.
  const { reminders, isAllDay } = state;
  const { id } = params;

  const handleSave = (updateTemplate = false) => {
    if (isSaving.current) return;
    if (!state.title.trim()) return showError(t('task_form.title_required_error'));
    isSaving.current = true;
    const input = buildTaskInput(state, filled.memory, !!id);
    const changes = buildTaskEdit(state, filled);
    // Whoever changes nothing, and means the whole series, gives it all that the form shows.
    const told = updateTemplate && Object.keys(changes).length === 0 ? input : changes;
    const edit = { ...told, ...(updateTemplate && { updateTemplate }) };
    const isChanged = Object.keys(edit).length > 0;
    // What was written in a task that another device has deleted meanwhile makes a new one.
    const isAnew = !!id && isChanged && isDeleted({ id: currentTaskId(Number(id)) });
    const { rruleString: _, ...once } = input;
    const failure = attempt(() => {
      if (!id) addTask(input);
      else if (isAnew) addTask(filled.recurrenceMasterId === null ? input : once);
      else if (isChanged) editTask(Number(id), edit);
    });
    if (failure !== null) {
      isSaving.current = false;
      form.keep();
      return showError(t('task_form.save_failed'), failure || t('task_form.save_failed_retry'));
    }
    form.finish();
    const updated = updateTemplate ? 'task_form.template_updated' : 'task_form.task_updated';
    showSuccess(t(id && !isAnew ? updated : 'task_form.task_created'));
    if (reminders.length > 0 && (input.startAt || input.dueAt)) hintAtReminders();
    if (isAnew) leaveGone();
    else if (router.canGoBack()) router.back();
    else router.replace(targetAfter(params) as Href);
  };

  const handleDelete = async () => {
    if (!id || isDeleting) return;
    setIsDeleting(true);
    const isRemoved = await removeTask(Number(id)).catch(() => null);
    setIsDeleting(false);
    setShowDeleteConfirm(false);
    if (isRemoved === null) showError(t('task_form.delete_failed'), t('task_form.delete_failed_desc'));
    // Else the user didn't say which occurrences are meant.
    if (!isRemoved) return;
    form.finish();
    showSuccess(t('task_form.delete_success'), t('task_form.delete_success_desc'));
    leaveGone();
  };

  /** The reminders that count from a time go with it. A whole day goes with its end, which isn't shown, and is none without it. */
  const handleClearScheduleValue = (field: ScheduleField) => {
    const isStart = field === 'start';
    form.changeSchedule({
      ...(isStart && { startAt: null, startAtModified: true }),
      ...((!isStart || isAllDay) && { dueAt: null, dueAtModified: true }),
      isAllDay: false,
    });
    const anchor = isStart ? 'start_at' : 'due_at';
    const kept = isAllDay ? [] : reminders.filter(({ relative_to }) => relative_to !== anchor);
    const count = reminders.length - kept.length;
    if (count === 0) return;
    setters.setReminders(kept);
    const name = t(isStart ? 'task_form.schedule_start_label' : 'task_form.schedule_due_label');
    showSuccess(
      t('task_form.reminders_removed_title'),
      t('task_form.reminders_removed_message', { count, field: name }),
    );
  };

  return {
    isDeleting,
    showRecurringEditDialog,
    showDeleteConfirm,
    setShowDeleteConfirm,
    handleSave,
    /** A repeating task is saved once it is clear which of its occurrences are meant. */
    handleAttemptSave: () =>
      id && state.recurrenceRule?.trim() ? setShowRecurringEditDialog(true) : handleSave(),
    handleRecurringEditConfirm(updateTemplate: boolean) {
      setShowRecurringEditDialog(false);
      handleSave(updateTemplate);
    },
    handleRecurringEditCancel: () => setShowRecurringEditDialog(false),
    handleDelete,
    handleClearScheduleValue,
    handleBack: () => replaceBackByPolicy(router, params.returnTo, navigationFallbacks.taskForm),
  };
}

/** Null when it worked, else what the failure says of itself. */
function attempt(save: () => void): string | null {
  try {
    save();
    return null;
  } catch (error) {
    return error instanceof Error ? error.message : '';
  }
}

/** Where a form goes that was opened by its address. */
function targetAfter({ id, returnTo, recurringTemplateId }: TaskFormRouteParams): string {
  const path = normalizeReturnTo(returnTo);
  if (path) return path;
  if (!id) return navigationFallbacks.taskForm;
  const word = Array.isArray(returnTo) ? returnTo[0] : returnTo;
  const template = Array.isArray(recurringTemplateId) ? recurringTemplateId[0] : recurringTemplateId;
  if (word === 'task-list') return navigationFallbacks.taskForm;
  if (word === 'calendar') return '/calendar';
  return word === 'recurring-task-detail' ? `/recurring-task/${template || id}` : `/task/${id}`;
}
