import type { ChatMessageRecord } from './chatMessage';
import type { ChatMessageMetadata } from './chatMetadata';
import { getRecentMessages } from './recentMessages';
import { replyHasSideEffects } from './turnReplies';

/** At two in the night, when the day of somebody who begins it at four is still yesterday. */
const now = new Date(2024, 4, 10, 2);
const history = (today: number, before: number) =>
  Array.from({ length: today + before }, (_, place): ChatMessageRecord => {
    const timestamp = new Date(2024, 4, 9, place < today ? 4 : 3, 0);
    return { id: `${place}`, content: '', isUser: true, timestamp: timestamp.toISOString() };
  });

test.each<[boolean, number, number, number]>([
  [true, 10, 190, 30],
  [true, 40, 100, 40],
  [true, 80, 100, 50],
  [false, 20, 300, 100],
  [false, 150, 100, 150],
])('main %s, %i of the day and %i before: %i are read again', (isMain, today, before, expected) => {
  expect(getRecentMessages(history(today, before), 240, isMain, now)).toHaveLength(expected);
});

test.each<[ChatMessageMetadata | undefined, boolean]>([
  [undefined, false],
  [{ actionType: 'TASK_CREATED', process: { steps: [], durationMs: 1, hasSideEffects: false } }, false],
  [{ agentLoop: { toolsUsed: ['query_tasks', 'send_sticker'] }, actionType: 'TASK_CREATED' }, false],
  [{ agentLoop: { toolsUsed: ['query_tasks', 'create_task'] } }, true],
  [{ actionType: 'TASKS_QUERIED' }, false],
  [{ action: 'MULTIPLE_TASKS_FAILED' }, false],
  [{ action: 'task_limit_reached' }, false],
  [{ actionType: 'TASK_UPDATED' }, true],
])('%j changed data: %s', (metadata, expected) => {
  expect(replyHasSideEffects({ metadata })).toBe(expected);
});
