import { getDeviceTimezone, readUserTimezoneFrom } from '@/domain/time';
import { makeTask } from './taskFixture';
import {
  buildTaskEdit,
  buildTaskInput,
  fillTaskForm,
  type TaskFormRouteParams,
  type TaskFormValues,
  taskFormParams,
} from './taskForm';

jest.useFakeTimers({ now: new Date('2030-05-20T12:00:00Z') });

const at = (text: string) => new Date(text).toISOString();
const task: TaskFormRouteParams = {
  id: '5',
  title: 'Run',
  description: 'Slowly',
  startAt: at('2030-05-31T09:00'),
  timezone: 'Asia/Tokyo',
  remindersJson: '[{"unit":"hours","value":1,"relative_to":"start_at"}]',
  rruleString: 'RRULE:FREQ=DAILY',
};
const sent = (params: TaskFormRouteParams, changes: Partial<TaskFormValues> = {}) => {
  const { values, memory } = fillTaskForm(params);
  return buildTaskInput({ ...values, ...changes }, memory, !!params.id);
};

test('a link in a text comes through the address as it is', () => {
  const description = 'https://example.org/?q=a%20b%2Fc for 50%';
  const params = taskFormParams(makeTask({ description }));
  // As the router does it.
  expect(decodeURIComponent(params.description)).toBe(description);
});

test('a new task begins now and reminds before, and names only what is there', () => {
  expect(sent({ returnTo: '/calendar' }, { title: ' Run ' })).toEqual({
    title: 'Run',
    priority: 'MEDIUM',
    status: 'PENDING',
    startAt: '2030-05-20T12:00:00.000Z',
    timezone: fillTaskForm({}).values.timezone,
    reminders: [{ unit: 'minutes', value: 10, relative_to: 'start_at' }],
  });
  expect(sent({}, { title: 'Run', startAt: null, startAtModified: true, reminders: [] })).toEqual({
    title: 'Run',
    priority: 'MEDIUM',
    status: 'PENDING',
  });
});

test('without a zone of its own, a task gets the one in which the form shows its times', () => {
  readUserTimezoneFrom(() => 'Pacific/Kiritimati');
  for (const params of [{}, { ...task, timezone: '' }]) {
    expect(sent(params).timezone).toBe(getDeviceTimezone());
  }
});

test('an edit sends everything as it came, but for what the task never had', () => {
  expect(sent(task)).toEqual({
    title: 'Run',
    description: 'Slowly',
    priority: 'MEDIUM',
    status: 'PENDING',
    startAt: task.startAt,
    timezone: 'Asia/Tokyo',
    reminders: [{ unit: 'hours', value: 1, relative_to: 'start_at' }],
    rruleString: 'FREQ=DAILY',
  });
  expect(sent({ id: '5', title: 'Run' })).toEqual({
    title: 'Run',
    description: null,
    priority: 'MEDIUM',
    status: 'PENDING',
    reminders: [],
  });
});

test.each<[string, Partial<TaskFormValues>, object]>([
  ['nothing', {}, {}],
  ['the title', { title: 'Run faster ' }, { title: 'Run faster' }],
  ['no description any more', { description: '' }, { description: null }],
  ['a due time', { dueAt: new Date('2030-06-01T09:00') }, { dueAt: at('2030-06-01T09:00') }],
])('an edit that brings %s leaves alone what others changed meanwhile', (_case, changes, expected) => {
  const filled = fillTaskForm(task);
  expect(buildTaskEdit({ ...filled.values, ...changes }, filled)).toEqual(expected);
});

test.each<[string, Partial<TaskFormValues>, object]>([
  ['its only time', { startAt: null }, { startAt: null, timezone: null }],
  ['a time set and cleared again', { dueAtModified: true }, { dueAt: null, timezone: 'Asia/Tokyo' }],
  ['its rule', { recurrenceRule: null }, { rruleString: null }],
  ['its reminders', { reminders: [] }, { reminders: [] }],
  ['its description', { description: ' ' }, { description: null }],
])('%s is cleared in so many words', (_case, changes, input) => {
  expect(sent(task, changes)).toMatchObject(input);
});

test('the assistant’s reminder at the time itself stays beside a new one', () => {
  const atItsTime = { unit: 'minutes', value: 0, relative_to: 'start_at' } as const;
  const params = { ...task, remindersJson: JSON.stringify([atItsTime]) };
  const { reminders } = fillTaskForm(params).values;
  const before = { ...atItsTime, value: 10 };
  expect(sent(params, { reminders: [...reminders, before] }).reminders).toEqual([atItsTime, before]);
});

test('reminders of which none is whole stay as they are', () => {
  const empty = { unit: 'hours', value: '', relative_to: 'start_at' } as const;
  expect(sent(task, { reminders: [empty] })).not.toHaveProperty('reminders');
});

test.each<[TaskFormRouteParams, number]>([
  [{ remindersJson: '[]' }, 0],
  [{ remindersJson: 'none' }, 0],
  [{ reminders: [{}, {}], remindersJson: '[{}]' }, 2],
  [{ reminders: { 0: {}, 1: {} } }, 2],
  [{ reminders: { 0: 'soon' } }, 0],
  [{ reminders: '', remindersJson: '[{}]' }, 0],
])('%j gives %i reminders', (params, count) => {
  expect(fillTaskForm({ id: '5', ...params }).values.reminders).toHaveLength(count);
});

test('times, zones and series are read as they come', () => {
  const whole = { id: '5', startAt: [at('2030-05-03T00:00')], due_at: at('2030-05-04T00:00') };
  expect(fillTaskForm(whole).values.isAllDay).toBe(true);
  expect(fillTaskForm({ ...whole, startAt: '', start_at: at('2030-05-03T00:00') }).values.startAt).toBeNull();
  expect(fillTaskForm({ ...whole, due_at: 'soon' }).values.dueAt).toBeNull();
  const series = ['', '42', ['42'], 42, 'x'].map(
    (recurrenceMasterId) => fillTaskForm({ id: '5', recurrenceMasterId }).recurrenceMasterId,
  );
  expect(series).toEqual([null, 42, 42, 42, null]);
});
