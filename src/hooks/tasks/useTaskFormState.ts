import { useEffect, useState } from 'react';
import { fillTaskForm, type TaskFormRouteParams, type TaskFormValues } from '@/domain/tasks/taskForm';
import { useFormDrafts } from '@/store/formDrafts';
import { dropTaskFormDraft, keepTaskFormDraft, readTaskFormDraft } from '@/store/taskFormDrafts';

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

type Field = keyof TaskFormValues;

type Setters = {
  [Name in Field as `set${Capitalize<Name>}`]: (value: TaskFormValues[Name]) => void;
};

/** What stands in the task form. What its user changed outlives the form until it is saved or discarded. */
export function useTaskFormState(params: TaskFormRouteParams) {
  const draftKey = params.id || 'new';
  const isReadBack = useFormDrafts((drafts) => drafts.hasHydrated);
  const origin = JSON.stringify(FILLING.map((name) => params[name]));
  const [form, setForm] = useState(() => open(params, draftKey, origin));
  const [wasReadBack, setWasReadBack] = useState(isReadBack);
  if (form.origin !== origin) setForm(open(params, draftKey, origin));
  else if (isReadBack !== wasReadBack) {
    setWasReadBack(isReadBack);
    const { filled, values } = form;
    // In a browser the draft comes a moment later, and mustn't take the place of what was typed in it.
    const typed = Object.entries(values).filter(([field, value]) => value !== filled.values[field as Field]);
    const opened = open(params, draftKey, origin);
    setForm({ ...opened, values: { ...opened.values, ...Object.fromEntries(typed) } });
  }
  const { filled, values, isDone } = form;

  useEffect(() => {
    if (isReadBack && !isDone) keepTaskFormDraft(draftKey, filled.values, values);
  }, [isReadBack, isDone, draftKey, filled, values]);

  const [setters] = useState(() => {
    const set = (field: Field) => (value: unknown) =>
      setForm((last) => ({ ...last, values: { ...last.values, [field]: value } }));
    const fields = Object.keys(values) as Field[];
    const named = fields.map((field) => [`set${field[0]?.toUpperCase()}${field.slice(1)}`, set(field)]);
    return Object.fromEntries(named) as Setters;
  });
  return {
    state: values,
    setters,
    filled,
    isRestored: form.isRestored,
    discardDraft() {
      dropTaskFormDraft(draftKey);
      setForm(open(params, draftKey, origin));
    },
    /** The form is saved, or its task is gone: nothing of it is kept. */
    finish() {
      dropTaskFormDraft(draftKey);
      setForm((last) => ({ ...last, isDone: true }));
    },
  };
}

export type TaskForm = ReturnType<typeof useTaskFormState>;

function open(params: TaskFormRouteParams, draftKey: string, origin: string) {
  const filled = fillTaskForm(params);
  const draft = readTaskFormDraft(draftKey);
  return {
    origin,
    filled,
    values: { ...filled.values, ...draft },
    isRestored: draft !== null,
    isDone: false,
  };
}
