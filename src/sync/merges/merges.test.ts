import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import type { SyncFocusSession } from '@/domain/sync/syncWire';
import { flushPersisted } from '@/platform/persistStorage';
import { useChatStore } from '@/store/chat/chat';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { Cache } from '@/sync/localCache';
import { mergeChatMessages } from './mergeChatMessages';
import { mergeFocusSessions } from './mergeFocusSessions';

afterAll(flushPersisted);

const session = (fields: Partial<SyncFocusSession>): SyncFocusSession => ({
  id: 1,
  status: 'FINISHED',
  mode: 'focus',
  elapsedSec: 1500,
  createdAt: '2024-05-10T08:00:00.000Z',
  finishedAt: '2024-05-10T12:00:00.000Z',
  ...fields,
});

test('finished sessions join the history and the days that the calendar keeps', async () => {
  jest.useFakeTimers();
  const history = () => useFocusHistoryStore.getState();
  const ofDay = async (order: string) =>
    (await Cache.get<FocusHistoryRecord[]>(`calendar_focus_history_2024-05-10_${order}`))?.map(
      ({ id }) => id,
    );
  const whenIdle = () => jest.advanceTimersByTimeAsync(1000);

  await mergeFocusSessions([session({ status: 'RUNNING' }), session({ mode: 'short_break' })], [], false);
  expect(history().records).toEqual([]);

  const named = { taskId: 7, taskTitle: 'Taxes', habitId: 3, summary: 'Half' };
  const ofHabit = { habitId: 3, habitTitle: 'Read', habitIcon: 'book', habitColor: '#4A90E2' };
  const sessions = [
    session(named),
    session({ ...ofHabit, id: 2, elapsedSec: 60, finishedAt: '2024-05-10T13:00:00.000Z' }),
  ];
  await mergeFocusSessions(sessions, [], true);
  expect(history().records).toMatchObject([
    { id: 2, task: null, habit: { id: 3, title: 'Read', icon: 'book', color: '#4A90E2' }, summary: null },
    { id: 1, task: { id: 7, title: 'Taxes', category: null, tags: [] }, habit: null, summary: 'Half' },
  ]);
  expect(history().fullSyncCompletedAt).not.toBeNull();
  await whenIdle();
  expect([await ofDay('finishedAt'), await ofDay('elapsedSec')]).toEqual([
    [2, 1],
    [1, 2],
  ]);

  await mergeFocusSessions([], [2], false);
  expect(history().records.map(({ id }) => id)).toEqual([1]);
  expect(await ofDay('finishedAt')).toBeUndefined();

  // Of a whole history only what has changed is written.
  await mergeFocusSessions([session(named)], [], true);
  await whenIdle();
  expect(await ofDay('finishedAt')).toBeUndefined();
  await mergeFocusSessions([session({ ...named, summary: 'All' })], [], true);
  await whenIdle();
  expect(await ofDay('finishedAt')).toEqual([1]);

  // The history may have learnt of an edit before the pull that brings it.
  history().updateRecord(1, { summary: 'None' });
  await mergeFocusSessions([session({ ...named, summary: 'None' })], [], false);
  await whenIdle();
  expect(await Cache.get('calendar_focus_history_2024-05-10_finishedAt')).toMatchObject([
    { summary: 'None' },
  ]);
  history().updateRecord(1, { summary: 'Some' });
  await mergeFocusSessions([session({ ...named, summary: 'Some' })], [], true);
  expect(await ofDay('finishedAt')).toBeUndefined();

  // What a whole history names no more was deleted elsewhere.
  await mergeFocusSessions(sessions, [], true);
  await mergeFocusSessions(sessions.slice(0, 1), [], true);
  expect(history().records.map(({ id }) => id)).toEqual([1]);

  await mergeFocusSessions([session({ status: 'RUNNING' })], [], true);
  expect(history().records.map(({ id }) => id)).toEqual([1]);
  jest.useRealTimers();
});

test('messages reach the pages that this device has loaded, and leave them', async () => {
  const { initializeEmptyConversation, setHasMoreMessages, getConversationCache } = useChatStore.getState();
  initializeEmptyConversation('5');
  const message = (id: number, minute: number, conversationId = 5) => ({
    id,
    conversationId,
    content: 'Hi',
    role: 'user',
    timestamp: `2024-05-10T08:0${minute}:00.000Z`,
    metadata: null,
    images: [{ url: 'https://pictures/1' }],
  });
  await mergeChatMessages([message(9, 3), message(10, 4), message(11, 5, 6)], []);
  setHasMoreMessages(true, '5');
  await mergeChatMessages([message(1, 1)], [9]);
  expect(getConversationCache('5').messages).toEqual([
    {
      id: '10',
      content: 'Hi',
      isUser: true,
      timestamp: new Date('2024-05-10T08:04:00.000Z'),
      metadata: {},
      images: [{ url: 'https://pictures/1' }],
    },
  ]);
  expect(getConversationCache('6').messages).toEqual([]);
});
