import { useLocalization } from '@/components/shell/LocalizationProvider';
import { endsBeforeStart } from '@/domain/tasks/scheduleEditor';

/** Whether a task can be saved, and what is wrong with its times. */
export function useTaskFormValidation(title: string, startAt: Date | null, dueAt: Date | null) {
  const { t } = useLocalization();
  const isTimeWrong = endsBeforeStart({ start: startAt, due: dueAt });
  return {
    isValid: title.trim() !== '' && !isTimeWrong,
    timeValidationError: isTimeWrong ? t('task_form.validation.due_before_start') : null,
  };
}
