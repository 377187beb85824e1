import { useMemo } from 'react';
import {
  fillTaskForm,
  type TaskFormRouteParams,
  type TaskFormValues,
  withSchedule,
} from '@/domain/tasks/taskForm';
import { toDate } from '@/domain/time/dayStart';
import { useMinute } from '@/hooks/calendar/useToday';
import { useKeptForm } from '@/hooks/shell/useKeptForm';

/** A form is filled anew when one of them changes. */
const FILLING = [
  'id',
  'title',
  'description',
  'priority',
  'status',
  'startAt',
  'start_at',
  'dueAt',
  'due_at',
  'timezone',
  'rruleString',
  'rrule_string',
] as const satisfies readonly (keyof TaskFormRouteParams)[];

/**
 * What stands in the task form, also after it was left without saving. A new task begins now, until its user says
 * otherwise.
 */
export function useTaskFormState(params: TaskFormRouteParams) {
  const form = useKeptForm({
    draftKey: `task-form:${params.id || 'new'}`,
    origin: JSON.stringify(FILLING.map((name) => params[name])),
    fill: () => fillTaskForm(params),
    revive: withDates,
  });
  const { filled } = form;
  const minute = useMinute();
  const now = useMemo(() => new Date(minute), [minute]);
  const shown = (values: TaskFormValues): TaskFormValues => {
    // A due time that has passed meanwhile would lie before a start that goes on.
    const isOver = !!values.dueAt && values.dueAt < now;
    const isUntouched = !params.id && !isOver && values.startAt === filled.values.startAt;
    return isUntouched ? { ...values, startAt: now } : values;
  };
  return {
    ...form,
    state: shown(form.state),
    changeSchedule: (fields: Partial<TaskFormValues>) =>
      form.change((values) => withSchedule(shown(values), fields)),
  };
}

export type TaskForm = ReturnType<typeof useTaskFormState>;

function withDates(draft: Partial<Record<keyof TaskFormValues, unknown>>): object {
  const dates = (['startAt', 'dueAt', 'firstDay'] as const).filter((field) => field in draft);
  return {
    ...draft,
    ...Object.fromEntries(dates.map((field) => [field, toDate(draft[field] as string | Date | null)])),
  };
}
