import { AxiosError } from 'axios';
import { makeContext, makeSession } from '@/domain/focus/sessionFixture';
import { makeTask } from '@/domain/tasks/taskFixture';
import { getFocusContext } from '@/services/focus/focusContext';
import {
  finishFocusSession,
  pauseFocusSession,
  resetFocusSession,
  startFocusSession,
} from '@/services/focus/focusSessions';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { NotReadyError } from '@/sync/networkErrors';
import { requestQueue } from '@/sync/requestQueue';
import type { PayloadOf, RequestType } from '@/sync/writeHandlers';
import { namedRequest } from '@/sync/writeHandlers';
import { focusFinishWrite, focusPauseWrite, focusStartWrite } from './focusWrites';

jest.mock('@/services/focus/focusContext');
jest.mock('@/services/focus/focusSessions');

const OPTIONS = namedRequest('1');

const timer = () => useFocusStore.getState();
const pass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);
const refusal = (status: number) => new AxiosError('', undefined, undefined, undefined, { status } as never);
const queued = <Type extends RequestType>(type: Type) =>
  requestQueue.getSnapshot().find((item) => item.type === type)?.payload as never as PayloadOf<Type>;

beforeEach(async () => {
  await requestQueue.clearAll();
  jest.resetAllMocks();
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(getFocusContext).mockImplementation(async () => makeContext());
  useFocusStore.setState(useFocusStore.getInitialState(), true);
  useFocusHistoryStore.setState({ records: [] });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['task', 'task_create', { optimisticTask: { id: -5 } }],
  ['habit', 'habit_create', { optimisticHabit: { id: -5 } }],
] as const)('a session waits for its %s to be created', async (target, type, creation) => {
  await requestQueue.enqueue(type, creation as never);
  await timer().actions.startTimer();
  const start = { ...queued('focus_start'), [`${target}Id`]: -5 };
  await expect(focusStartWrite.send(start, OPTIONS)).rejects.toThrow(NotReadyError);
  expect(startFocusSession).not.toHaveBeenCalled();
});

test('the end of a session whose start was lost takes that along', async () => {
  await timer().actions.startTimer();
  pass(10);
  const { session } = await timer().actions.finishTimer('Half');
  const told = makeContext(makeSession({ ...session, id: 8 }));
  jest.mocked(finishFocusSession).mockRejectedValueOnce(refusal(404)).mockResolvedValueOnce(told);
  jest.mocked(startFocusSession).mockRejectedValue(refusal(409));
  await focusFinishWrite.send(queued('focus_finish'), OPTIONS);
  expect(startFocusSession).toHaveBeenCalledWith(
    expect.objectContaining({ mode: 'focus', startedAt: session?.startedAt, plannedDurationSec: 1500 }),
  );
  expect(finishFocusSession).toHaveBeenLastCalledWith(expect.objectContaining({ summary: 'Half' }));
  expect(useFocusHistoryStore.getState().records).toMatchObject([
    { id: 8, elapsedSec: 600, _isOptimistic: false },
  ]);
});

test('a start that was refused for a session that has ended since is made again', async () => {
  await timer().actions.startTimer();
  const start = queued('focus_start');
  const session = makeSession({ id: 8, startedAt: start.startedAt });
  jest
    .mocked(startFocusSession)
    .mockRejectedValueOnce(refusal(409))
    .mockResolvedValueOnce(makeContext(session));
  await focusStartWrite.send(start, OPTIONS);
  expect(timer()).toMatchObject({ activeSession: { id: 8 }, activeSessionConflictAt: null });
});

test('a refused start leaves the session alone that was begun here after it', async () => {
  await timer().actions.startTimer();
  const start = queued('focus_start');
  pass(10);
  await timer().actions.finishTimer();
  await timer().actions.startTimer();
  const { activeSession } = timer();
  const elsewhere = makeSession({ startedAt: new Date(0).toISOString() });
  jest.mocked(getFocusContext).mockImplementation(async () => makeContext(elsewhere));
  jest.mocked(startFocusSession).mockRejectedValue(refusal(409));
  await focusStartWrite.send(start, OPTIONS);
  expect(timer()).toMatchObject({ activeSession, activeSessionConflictAt: null });
});

test.each([
  [2, [120]],
  [0.5, []],
])('a session of %d minutes gives way to one that another device began before', async (minutes, kept) => {
  await timer().actions.startTimer();
  pass(minutes);
  const elsewhere = makeSession({ id: 9, startedAt: new Date(0).toISOString(), mode: 'countup' });
  jest.mocked(getFocusContext).mockImplementation(async () => makeContext(elsewhere));
  jest.mocked(startFocusSession).mockRejectedValue(refusal(409));
  await focusStartWrite.send(queued('focus_start'), OPTIONS);
  expect(timer()).toMatchObject({ activeSession: { id: 9 }, activeSessionConflictAt: expect.any(Number) });
  expect(useFocusHistoryStore.getState().records.map(({ elapsedSec }) => elapsedSec)).toEqual(kept);
});

test('what was done by a wrong clock is told in the service’s time', async () => {
  await timer().actions.startTimer();
  pass(1);
  const start = queued('focus_start');
  const aheadMs = 3_600_000;
  jest
    .mocked(getFocusContext)
    .mockImplementation(async () => ({ ...makeContext(), serverNow: Date.now() - aheadMs }));
  jest.mocked(startFocusSession).mockResolvedValue(makeContext());
  await focusStartWrite.send(start, OPTIONS);
  const at = new Date(Date.parse(start.startedAt) - aheadMs).toISOString();
  expect(startFocusSession).toHaveBeenCalledWith(
    expect.objectContaining({ startedAt: start.startedAt, at }),
    OPTIONS,
  );
});

test('the timer asks how things stand when a pause came too late', async () => {
  await timer().actions.startTimer();
  await timer().actions.pauseTimer();
  const pause = queued('focus_pause');
  const isBehindAfter = async (status: 'PAUSED' | 'RUNNING') => {
    const session = makeSession({ startedAt: pause.startedAt, status });
    jest.mocked(pauseFocusSession).mockResolvedValue(makeContext(session));
    await focusPauseWrite.send(pause, OPTIONS);
    return timer().isBehind;
  };
  expect([await isBehindAfter('PAUSED'), await isBehindAfter('RUNNING')]).toEqual([false, true]);
});

test('a session that is given up while its start is on its way ends on the service, too', async () => {
  await timer().actions.startTimer();
  const start = queued('focus_start');
  let arrive = () => {};
  jest.mocked(startFocusSession).mockReturnValue(
    new Promise((resolve) => {
      arrive = () => resolve(makeContext(makeSession({ startedAt: start.startedAt })));
    }),
  );
  jest.mocked(resetFocusSession).mockImplementation(async () => makeContext());
  const sending = focusStartWrite.send(start, OPTIONS);
  await timer().actions.resetTimer();
  arrive();
  await sending;
  expect(jest.mocked(resetFocusSession).mock.calls).toEqual([[start.startedAt], [start.startedAt]]);
  expect(timer().activeSession).toBeNull();
});

test('the history holds work with what it was for, and no breaks', async () => {
  timer().actions.setCurrentTask(makeTask({ id: 7, title: 'Taxes', category: 'finance' }));
  for (const mode of ['focus', 'shortBreak'] as const) {
    timer().actions.setCurrentMode(mode);
    await timer().actions.startTimer();
    pass(5);
    await timer().actions.finishTimer();
  }
  expect(useFocusHistoryStore.getState().records).toMatchObject([
    { elapsedSec: 300, task: { id: 7, title: 'Taxes', category: 'finance' } },
  ]);
});

test('a session on a habit stands in the history as that, and the service hears of it', async () => {
  const habit = { id: 3, title: 'Read', icon: 'star', color: '#4A90E2' };
  useFocusStore.setState({ currentHabit: habit });
  await timer().actions.startTimer();
  pass(10);
  await timer().actions.finishTimer();
  expect(useFocusHistoryStore.getState().records).toMatchObject([{ elapsedSec: 600, task: null, habit }]);
  jest.mocked(startFocusSession).mockResolvedValue(makeContext());
  await focusStartWrite.send(queued('focus_start'), OPTIONS);
  expect(startFocusSession).toHaveBeenCalledWith(expect.objectContaining({ habitId: 3 }), OPTIONS);
});
