import { useLocalization } from '@/components/shell/LocalizationProvider';

/** Whether a task can be saved, and what is wrong with its times. */
export function useTaskFormValidation(title: string, startAt: Date | null, dueAt: Date | null) {
  const { t } = useLocalization();
  const isTimeWrong = !!startAt && !!dueAt && dueAt < startAt;
  return {
    isValid: title.trim() !== '' && !isTimeWrong,
    timeValidationError: isTimeWrong ? t('task_form.validation.due_before_start') : null,
  };
}
