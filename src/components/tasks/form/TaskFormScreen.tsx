import { StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecurringTaskEditDialog } from '@/components/tasks/RecurringTaskEditDialog';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DraftNote } from '@/components/ui/form';
import { FormHeader } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { SPACE } from '@/components/ui/theme';
import type { TaskFormRouteParams } from '@/domain/tasks/taskForm';
import { useTaskFormHandlers } from '@/hooks/tasks/useTaskFormHandlers';
import { useTaskFormState } from '@/hooks/tasks/useTaskFormState';
import { useTaskFormValidation } from '@/hooks/tasks/useTaskFormValidation';
import { TaskFormActions } from './TaskFormActions';
import { TaskMetadataSection } from './TaskMetadataSection';
import { TaskTimingCards } from './TaskTimingCards';
import { TaskWithTips } from './TaskWithTips';

/** Makes a task, or edits the one that its parameters bring along. */
export function TaskFormScreen(params: TaskFormRouteParams) {
  const { t } = useLocalization();
  const form = useTaskFormState(params);
  const { state, setters, filled } = form;
  const { isValid, timeValidationError } = useTaskFormValidation(state.title, state.startAt, state.dueAt);
  const handlers = useTaskFormHandlers(params, form);
  const isEditing = !!params.id;
  const isRecurringInstance = filled.recurrenceMasterId !== null;
  return (
    <>
      <FormHeader
        title={t(isEditing ? 'task_form.title_edit' : 'task_form.title_new')}
        canSave={isValid}
        onSave={handlers.handleAttemptSave}
        onBack={handlers.handleBack}
        testID="task-save-button"
      />
      <ScreenScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {form.isRestored ? <DraftNote onDiscard={form.discardDraft} /> : null}
        <TaskWithTips
          hasTips={!isEditing}
          title={state.title}
          description={state.description}
          onTitleChange={setters.setTitle}
          onDescriptionChange={setters.setDescription}
        />
        <TaskMetadataSection
          priority={state.priority}
          status={state.status}
          onPriorityChange={setters.setPriority}
          onStatusChange={setters.setStatus}
        />
        <TaskTimingCards
          startAt={state.startAt}
          dueAt={state.dueAt}
          timezone={state.timezone}
          isAllDay={state.isAllDay}
          reminders={state.reminders}
          recurrenceRule={state.recurrenceRule}
          setters={setters}
          onScheduleChange={form.changeSchedule}
          timeValidationError={timeValidationError}
          onClearScheduleValue={handlers.handleClearScheduleValue}
        />
        <TaskFormActions
          isEditing={isEditing}
          isDeleting={handlers.isDeleting}
          // Of an occurrence of a series it is asked anyway which ones are meant.
          onDelete={isRecurringInstance ? handlers.handleDelete : () => handlers.setShowDeleteConfirm(true)}
        />
      </ScreenScroll>
      <ConfirmDialog
        visible={handlers.showDeleteConfirm}
        type="danger"
        title={t('task_form.delete_confirm_title')}
        message={t('task_form.delete_confirm_message', { title: state.title })}
        confirmText={t('task_form.delete_confirm_yes')}
        cancelText={t('task_form.delete_confirm_no')}
        onConfirm={handlers.handleDelete}
        onCancel={() => handlers.setShowDeleteConfirm(false)}
      />
      <RecurringTaskEditDialog
        visible={handlers.showRecurringEditDialog}
        onConfirm={handlers.handleRecurringEditConfirm}
        onCancel={handlers.handleRecurringEditCancel}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACE.m, paddingTop: SPACE.s } });
