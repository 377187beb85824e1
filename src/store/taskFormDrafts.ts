import type { TaskFormValues } from '@/domain/tasks/taskForm';
import { toDate } from '@/domain/time/dayStart';
import { clock } from '@/platform/clock';
import { userStore } from './userStore';

type Field = keyof TaskFormValues;

interface Draft {
  /** Dates as texts. */
  changes: Partial<Record<Field, unknown>>;
  updatedAt: number;
}

interface TaskFormDraftState {
  /** By the task's id, or "new": what was changed in its form and is not saved yet. */
  drafts: Record<string, Draft>;
  hasHydrated: boolean;
}

const MAX_DRAFTS = 20;

export const useTaskFormDrafts = userStore<TaskFormDraftState>(() => ({ drafts: {}, hasHydrated: false }), {
  name: 'task-form-drafts',
  fields: ['drafts'],
});

/** Holds what differs from what the form was filled with; where nothing does, there is no draft. */
export function keepTaskFormDraft(key: string, filled: TaskFormValues, values: TaskFormValues): void {
  const changed = Object.entries(values).filter(([field, value]) => !isSame(value, filled[field as Field]));
  if (changed.length === 0) {
    dropTaskFormDraft(key);
    return;
  }
  const { [key]: _, ...others } = useTaskFormDrafts.getState().drafts;
  const draft: Draft = { changes: Object.fromEntries(changed), updatedAt: clock.now() };
  const newest = Object.entries(others)
    .sort(([, a], [, b]) => b.updatedAt - a.updatedAt)
    .slice(0, MAX_DRAFTS - 1);
  useTaskFormDrafts.setState({ drafts: { ...Object.fromEntries(newest), [key]: draft } });
}

export function dropTaskFormDraft(key: string): void {
  const { [key]: draft, ...drafts } = useTaskFormDrafts.getState().drafts;
  if (draft) useTaskFormDrafts.setState({ drafts });
}

/** What was left unsaved in a form; null for nothing. */
export function readTaskFormDraft(key: string): Partial<TaskFormValues> | null {
  const changes = useTaskFormDrafts.getState().drafts[key]?.changes;
  if (!changes) return null;
  const dates = (['startAt', 'dueAt'] as const).filter((field) => field in changes);
  return {
    ...(changes as Partial<TaskFormValues>),
    ...Object.fromEntries(dates.map((field) => [field, toDate(changes[field] as string | Date | null)])),
  };
}

const isSame = (one: unknown, other: unknown) =>
  one === other || (typeof one === 'object' && JSON.stringify(one) === JSON.stringify(other));
