import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { makeContext, makeSession } from '@/domain/focus/sessionFixture';
import { finishFocusSession } from '@/services/focus/focusSessions';
import { saveFocusSessionSummary } from '@/services/focus/focusStatistics';
import { useAuthStore } from '@/store/account/auth';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { NotReadyError } from '@/sync/networkErrors';
import { requestQueue } from '@/sync/requestQueue';
import { syncIncremental } from '@/sync/syncEngine';
import type { PayloadOf, RequestType } from '@/sync/writeHandlers';
import { namedRequest, sendQueuedWith } from '@/sync/writeHandlers';
import {
  focusRecordEditWrite,
  saveSessionSummary,
  updateFocusHistoryRecordLocalFirst,
} from './focusRecordEdit';
import { focusFinishWrite } from './focusWrites';
import { queueUnsentFocus } from './unsentFocus';

jest.mock('@/services/focus/focusContext');
jest.mock('@/services/focus/focusSessions');
jest.mock('@/services/focus/focusStatistics');
jest.mock('@/sync/syncEngine');

const options = namedRequest('1');
const { actions } = useFocusStore.getState();
const records = () => useFocusHistoryStore.getState().records;
const waiting = () => requestQueue.getSnapshot().map(({ type }) => type);
const queued = <Type extends RequestType>(type: Type) =>
  requestQueue
    .getSnapshot()
    .filter((item) => item.type === type)
    .map(({ payload }) => payload as never as PayloadOf<Type>);

/** Works for a moment, without the service; returns the id that the session has here. */
async function work(): Promise<number> {
  await actions.startTimer();
  const { session } = await actions.finishTimer();
  return session?.id ?? 0;
}

/** The service hears of the session and names it. */
async function confirm(id: number): Promise<void> {
  const [finish] = queued('focus_finish');
  if (!finish) throw new Error('Nothing tells of the end');
  const session = makeSession({ ...finish, id, status: 'FINISHED' });
  jest.mocked(finishFocusSession).mockResolvedValueOnce(makeContext(session));
  await focusFinishWrite.send(finish, options);
  await requestQueue.clearByType('focus_finish');
}

const refusal = (status: number) =>
  new AxiosError('Request failed', 'ERR_BAD_REQUEST', undefined, null, { status } as AxiosResponse);
beforeEach(async () => {
  await requestQueue.clearAll();
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
  useFocusStore.setState(useFocusStore.getInitialState(), true);
  useFocusHistoryStore.setState({ records: [], hasHydrated: true });
});
afterEach(() => jest.useRealTimers());

test('a note finds its session, whether the service has named that before or after it was written', async () => {
  const id = await work();
  await saveSessionSummary(id, 'Half');
  const [note] = queued('focus_history_update');
  if (!note) throw new Error('The note is not sent');
  await expect(focusRecordEditWrite.send({ ...note }, options)).rejects.toThrow(NotReadyError);
  await confirm(8);
  // Also after a restart, which forgets the old id.
  expect(queued('focus_history_update')).toMatchObject([{ sessionId: 8, updates: { summary: 'Half' } }]);
  expect(records()).toMatchObject([{ id: 8, summary: 'Half', _isOptimistic: true }]);

  await saveSessionSummary(id, 'All');
  const [, second] = queued('focus_history_update');
  expect(second).toMatchObject({ sessionId: 8, updates: { summary: 'All' } });
  jest
    .mocked(saveFocusSessionSummary)
    .mockImplementation(async (_, edit) => ({ ...records()[0], ...edit }) as never);
  await focusRecordEditWrite.send(note, options);
  expect(records()).toMatchObject([{ summary: 'All', _isOptimistic: true }]);
  if (second) await focusRecordEditWrite.send(second, options);
  expect(records()).toMatchObject([{ summary: 'All', _isOptimistic: false }]);
});

test('a note on a session whose record only another device has reaches the service', async () => {
  await saveSessionSummary(99, 'Half');
  expect(queued('focus_history_update')).toMatchObject([{ sessionId: 99, updates: { summary: 'Half' } }]);
});

test('what a crash has taken out of the queue is queued again, once', async () => {
  const crash = async () => {
    await requestQueue.clearAll();
    await queueUnsentFocus();
    await queueUnsentFocus();
    return waiting();
  };
  await actions.startTimer();
  expect(await crash()).toEqual(['focus_start']);
  await actions.finishTimer();
  expect(await crash()).toEqual(['focus_finish']);
  await confirm(8);
  expect(await crash()).toEqual([]);
  await updateFocusHistoryRecordLocalFirst(8, { elapsedSec: 60, summary: 'Half' });
  expect(await crash()).toEqual(['focus_finish', 'focus_history_update']);
  expect(queued('focus_history_update')).toMatchObject([{ updates: { elapsedSec: 60, summary: 'Half' } }]);
  // The answer to its end is older than the edit.
  await confirm(8);
  expect(records()).toMatchObject([{ elapsedSec: 60, summary: 'Half', _isOptimistic: true }]);
});

test('what a crash has taken out of the history is shown again before the service can be reached', async () => {
  const record = { id: 8, elapsedSec: 60, createdAt: new Date().toISOString() } as FocusHistoryRecord;
  useFocusHistoryStore.setState({ records: [record] });
  await updateFocusHistoryRecordLocalFirst(8, { summary: 'First', elapsedSec: 120 });
  jest.advanceTimersByTime(1000);
  await updateFocusHistoryRecordLocalFirst(8, { summary: 'Second' });
  const edited = records();
  useFocusHistoryStore.setState({ records: [record] });
  await queueUnsentFocus();
  expect(records()).toEqual(edited);
  expect(waiting()).toHaveLength(2);
});

test('edits of a session arrive in their order, also after a failure; one that is refused for good gives way', async () => {
  const record = { id: 8, elapsedSec: 60, createdAt: new Date().toISOString() };
  useFocusHistoryStore.setState({ records: [record as FocusHistoryRecord] });
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  sendQueuedWith({ focus_history_update: async () => focusRecordEditWrite } as never);
  jest.mocked(syncIncremental).mockResolvedValue({ success: true } as never);
  const heard: unknown[] = [];
  jest.mocked(saveFocusSessionSummary).mockImplementation(async (_, { summary }) => {
    heard.push(summary);
    if (heard.length < 3) throw refusal(502);
    if (summary === 'Third') throw refusal(400);
    return { ...records()[0], summary } as never;
  });
  await updateFocusHistoryRecordLocalFirst(8, { summary: 'First' });
  await updateFocusHistoryRecordLocalFirst(8, { summary: 'Second' });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(heard).toEqual(['First', 'First', 'First', 'Second']);
  expect(records()).toMatchObject([{ summary: 'Second', _isOptimistic: false }]);

  await updateFocusHistoryRecordLocalFirst(8, { summary: 'Third' });
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  expect(records()[0]?._isOptimistic).toBe(false);
  expect(syncIncremental).toHaveBeenCalledWith(['focus'], undefined, { forceFullSync: true });
});
