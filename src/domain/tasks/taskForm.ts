import { changedFields } from '@/domain/records/changedFields';
import { routeText } from '@/domain/shell/routeText';
import { checkIsAllDay, parseDateParam } from '@/domain/time/calendarDays';
import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { clock } from '@/platform/clock';
import { type ReminderRow, savedReminders } from './reminders';
import { normalizeRruleInput } from './repeatRule';
import { firstDayOf, ruleAlong } from './ruleOnDay';
import type { Span } from './scheduleEditor';
import type { Task, TaskMutationInput, TaskPriority, TaskStatus } from './task';

type Param = string | string[];

/** What opens the task form: with an `id` it edits that task, whose values come along. */
export interface TaskFormRouteParams {
  id?: string;
  title?: string;
  description?: string;
  priority?: string;
  status?: string;
  startAt?: Param;
  start_at?: Param;
  dueAt?: Param;
  due_at?: Param;
  timezone?: Param;
  /** A list, or its JSON text. */
  reminders?: unknown;
  remindersJson?: unknown;
  reminders_json?: unknown;
  rruleString?: string;
  rrule_string?: string;
  recurrenceMasterId?: Param | number;
  /** A path, or one of a few words. */
  returnTo?: Param;
  recurringTemplateId?: Param;
}

/**
 * For whoever opens the form to edit a task. What is changed in it waits in `store/shell/formDrafts` until it is saved
 * or discarded, also over a restart. So does what is written in the editors of a description and of a checklist, which
 * open by themselves when the app went away in the middle of it (`useLeftDraft`).
 */
export const taskFormParams = (task: Task) => ({
  id: String(task.id),
  title: routeText(task.title),
  description: routeText(task.description ?? ''),
  priority: task.priority,
  status: task.status,
  dueAt: task.dueAt ?? '',
  startAt: task.startAt ?? '',
  timezone: task.timezone ?? '',
  rruleString: task.rruleString ?? '',
  remindersJson: task.reminders ? JSON.stringify(task.reminders) : '',
  recurrenceMasterId: String(task.recurrenceMasterId ?? ''),
});

/** What the user sets in the form. */
export interface TaskFormValues {
  title: string;
  description: string;
  priority: TaskPriority;
  status: TaskStatus;
  startAt: Date | null;
  dueAt: Date | null;
  startAtModified: boolean;
  dueAtModified: boolean;
  /** The device's, in whose hours the form shows the times, unless the task has one or the user picks one. */
  timezone: string;
  isAllDay: boolean;
  reminders: ReminderRow[];
  recurrenceRule: string | null;
  /** On which the series begins, once its schedule was changed. */
  firstDay: Date | null;
}

/** What the task had before: a value that it never had needs no clearing. */
interface TaskFormMemory {
  startAt: Date | null;
  dueAt: Date | null;
  timezone: string | null;
  recurrenceRule: string | null;
}

interface FilledTaskForm {
  values: TaskFormValues;
  memory: TaskFormMemory;
  recurrenceMasterId: number | null;
}

export function fillTaskForm(params: TaskFormRouteParams): FilledTaskForm {
  if (!params.id) return NEW_TASK();
  const startAt = parseDateParam(params.startAt ?? params.start_at);
  const dueAt = parseDateParam(params.dueAt ?? params.due_at);
  const timezone = String(first(params.timezone) ?? '').trim() || null;
  const recurrenceRule = normalizeRruleInput(params.rruleString || params.rrule_string) || null;
  return {
    values: {
      title: params.title ?? '',
      description: params.description ?? '',
      priority: (params.priority as TaskPriority) || 'MEDIUM',
      status: (params.status as TaskStatus) || 'PENDING',
      startAt,
      dueAt,
      startAtModified: false,
      dueAtModified: false,
      timezone: timezone ?? getDeviceTimezone(),
      isAllDay: checkIsAllDay(startAt, dueAt),
      reminders: readReminders(params.reminders ?? params.remindersJson ?? params.reminders_json),
      recurrenceRule,
      firstDay: null,
    },
    memory: { startAt, dueAt, timezone, recurrenceRule },
    recurrenceMasterId: readId(params.recurrenceMasterId),
  };
}

const NEW_TASK = (): FilledTaskForm => ({
  values: {
    title: '',
    description: '',
    priority: 'MEDIUM',
    status: 'PENDING',
    startAt: new Date(clock.now()),
    dueAt: null,
    startAtModified: false,
    dueAtModified: false,
    timezone: getDeviceTimezone(),
    isAllDay: false,
    reminders: [{ value: 10, unit: 'minutes', relative_to: 'start_at' }],
    recurrenceRule: null,
    firstDay: null,
  },
  memory: { startAt: null, dueAt: null, timezone: null, recurrenceRule: null },
  recurrenceMasterId: null,
});

/** What else changes with the schedule. */
export function withSchedule(last: TaskFormValues, fields: Partial<TaskFormValues>): Partial<TaskFormValues> {
  const next = { ...last, ...fields };
  const day = firstDayOf(spanOf(last), last.timezone, last.firstDay);
  const along = ruleAlong(next.recurrenceRule, day, spanOf(next), next.timezone);
  return { ...fields, recurrenceRule: along.rule, firstDay: along.day };
}

const spanOf = ({ startAt, dueAt }: TaskFormValues): Span => ({ start: startAt, due: dueAt });

/**
 * What the form sends. Left out, a field stays as it is; null, or an empty list of reminders, clears it. A new task has
 * nothing to clear.
 */
export function buildTaskInput(
  values: TaskFormValues,
  memory: TaskFormMemory,
  isEditing: boolean,
): TaskMutationInput {
  const { startAt, dueAt } = values;
  const reminders = savedReminders(values.reminders);
  const hadTimes = !!(memory.timezone || memory.startAt || memory.dueAt);
  const orClear = <Value>(value: Value | undefined, isCleared: boolean) =>
    value ?? (isEditing && isCleared ? null : undefined);
  const input: TaskMutationInput = {
    title: values.title.trim(),
    description: orClear(values.description.trim() || undefined, true),
    priority: values.priority,
    status: values.status,
    startAt: orClear(startAt?.toISOString(), values.startAtModified || !!memory.startAt),
    dueAt: orClear(dueAt?.toISOString(), values.dueAtModified || !!memory.dueAt),
    timezone: orClear(startAt || dueAt ? values.timezone : undefined, hadTimes),
    rruleString: orClear(values.recurrenceRule?.trim() || undefined, !!memory.recurrenceRule),
    // Where none is whole yet, they stay as they are.
    reminders: reminders.length > 0 || (isEditing && values.reminders.length === 0) ? reminders : undefined,
  };
  return Object.fromEntries(Object.entries(input).filter(([, value]) => value !== undefined));
}

/** What an edit sends: only what was changed in the form, for meanwhile other devices may have changed the rest. */
export const buildTaskEdit = (values: TaskFormValues, { values: filled, memory }: FilledTaskForm) =>
  changedFields(buildTaskInput(filled, memory, true), buildTaskInput(values, memory, true));

const first = (value: unknown) => (Array.isArray(value) ? value[0] : value);

function readId(value: TaskFormRouteParams['recurrenceMasterId']): number | null {
  const id = typeof value === 'number' ? value : Number.parseInt(String(first(value)), 10);
  return Number.isNaN(id) ? null : id;
}

function readReminders(value: unknown): ReminderRow[] {
  if (Array.isArray(value)) return value;
  if (typeof value === 'string') {
    try {
      const parsed = JSON.parse(value);
      return Array.isArray(parsed) ? parsed : [];
    } catch {
      return [];
    }
  }
  const rows = value && typeof value === 'object' ? Object.values(value) : [];
  return rows.every((row) => row && typeof row === 'object') ? rows : [];
}
