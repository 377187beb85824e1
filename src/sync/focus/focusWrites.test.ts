import { AxiosError } from 'axios';
import { makeContext, makeSession } from '@/domain/focus/sessionFixture';
import { getFocusContext } from '@/services/focus/focusContext';
import { finishFocusSession, resetFocusSession, startFocusSession } from '@/services/focus/focusSessions';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { NotReadyError } from '@/sync/networkErrors';
import type { PayloadOf, RequestType } from '@/sync/queuedRequest';
import { requestQueue } from '@/sync/requestQueue';
import { namedRequest } from '@/sync/writeHandlers';
import { focusFinishWrite, focusStartWrite } from './focusWrites';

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
  const { session } = await timer().actions.finishTimer();
  const told = makeContext(makeSession({ ...session, id: 8 }));
  jest.mocked(finishFocusSession).mockRejectedValueOnce(refusal(404)).mockResolvedValueOnce(told);
  jest.mocked(startFocusSession).mockRejectedValue(refusal(409));
  await focusFinishWrite.send(queued('focus_finish'), OPTIONS);
  expect(startFocusSession).toHaveBeenCalledWith(
    expect.objectContaining({ mode: 'focus', startedAt: session?.startedAt, plannedDurationSec: 1500 }),
  );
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

test('a session on a habit stands in the history as that, before the service has heard of it', async () => {
  const habit = { id: 3, title: 'Read', icon: 'star', color: '#4A90E2' };
  useFocusStore.setState({ currentHabit: habit });
  await timer().actions.startTimer();
  pass(10);
  await timer().actions.finishTimer();
  expect(useFocusHistoryStore.getState().records).toMatchObject([{ elapsedSec: 600, task: null, habit }]);
});
