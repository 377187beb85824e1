/*
 * Checks that the metadata of a message comes out in the same flat fields, whether the reply
 * arrives live with an action and its payload or is read from the stored history. Live cases go
 * through buildResponseMetadata, stored ones through convertMessage. Most cases compare only the
 * named fields, so further fields in a result don't fail them. The last test covers stored
 * messages that lack an id, a text or parts.
 */
import { buildResponseMetadata } from './buildResponseMetadata';
import { convertMessage } from './convertMessage';
import type { ServerChatMessage } from './serverMessage';

/**
 * Serves as due date in the payloads and as the time of each stored message, from which a missing
 * id is made.
 */
const timestamp = '2024-05-10T08:00:00.000Z';
/**
 * The given fields are spread last, so an explicit undefined, as in "id: undefined", removes the
 * default and stands for a message without that field.
 */
const stored = (fields: Partial<ServerChatMessage>) =>
  convertMessage({ id: 5, role: 'model', parts: [{ text: 'Hi' }], timestamp, ...fields });

// Each row holds a name, the action's type, its payload and the fields expected from it. Record
// ids turn into strings, except for the recurring task, whose 9 stays a number. Counts are taken
// from the payload and not from the list: the first row has two results, but without
// totalProcessed its total is 0. An empty title becomes "Untitled task".
test.each<[string, string, Record<string, unknown>, Record<string, unknown>]>([
  [
    'several tasks, whichever way they are written, stand alone',
    'MULTIPLE_TASKS_CREATED',
    {
      task: { id: 9, title: 'not shown' },
      results: [
        { task: { id: 1, title: 'Tea', due_at: timestamp }, success: true },
        { id: 2, title: 'Milk', dueAt: timestamp, success: false, error: 'No' },
      ],
      successCount: 1,
    },
    {
      batchTasksResults: [
        { taskId: '1', title: 'Tea', dueAt: timestamp, success: true },
        { taskId: '2', title: 'Milk', dueAt: timestamp, success: false, error: 'No' },
      ],
      batchTotalProcessed: 0,
      batchSuccessCount: 1,
      batchFailureCount: 0,
      actionType: 'MULTIPLE_TASKS_CREATED',
    },
  ],
  [
    'a task in steps is both',
    'TASK_DECOMPOSED_WITH_SUBTASKS',
    { task: { id: 1, title: '', dueAt: null } },
    { taskId: '1', taskTitle: 'Untitled task', taskStatus: 'PENDING', decompositionSubtasks: [] },
  ],
  [
    'a consumed item may come inside of its result',
    'FRIDGE_ITEM_CONSUMED',
    { fridgeItem: { success: true, item: { id: 3, name: 'Milk' }, consumed: 1, remaining: 2 }, note: 'Tea' },
    { fridgeItemId: '3', fridgeItemName: 'Milk', consumed: 1, remaining: 2, note: 'Tea' },
  ],
  [
    'or beside it',
    'FRIDGE_ITEM_CONSUMED',
    { fridgeItem: { id: 3, name: 'Milk' }, consumed: 1, remaining: 0 },
    { fridgeItemId: '3', consumed: 1, remaining: 0 },
  ],
  [
    'a habit is done once it has a log',
    'HABIT_CHECKED_IN',
    { habit: { id: 4, title: 'Walk' } },
    { habitId: '4', habitTitle: 'Walk', habitIcon: 'star', habitIsCompleted: false },
  ],
  [
    'or when it was done before',
    'HABIT_ALREADY_CHECKED_IN',
    { habit: { id: 4, title: 'Walk' } },
    { habitId: '4', habitIsCompleted: true },
  ],
  [
    'a new subscription runs unless it says otherwise',
    'SUBSCRIPTION_CREATED',
    { subscription: { id: 3, name: 'Films', price: 9, currency: 'USD' } },
    { subscriptionId: '3', subscriptionPrice: 9, subscriptionCurrency: 'USD', subscriptionIsActive: true },
  ],
  [
    'a repeating task is known by its template',
    'RECURRENCE_TEMPLATE_PAUSED',
    { template: { id: 9, title: 'Tea', rruleString: 'FREQ=DAILY', scheduleWindow: { dueAt: timestamp } } },
    {
      recurringTaskId: 9,
      recurringTaskTitle: 'Tea',
      recurringTaskRrule: 'FREQ=DAILY',
      recurringTaskNextOccurrence: timestamp,
      isRecurringTemplate: true,
    },
  ],
  [
    'what went into the fridge may come as a record or in words',
    'MULTIPLE_FRIDGE_ITEMS_ADDED',
    {
      results: [
        { item: { name: 'Milk', unit: 'l' }, success: true },
        { name: 'Eggs', success: false, error: 'No' },
      ],
      totalProcessed: 2,
      successCount: 1,
      failureCount: 1,
    },
    {
      batchFridgeItems: [
        { name: 'Milk', unit: 'l', success: true },
        { name: 'Eggs', success: false, error: 'No' },
      ],
      batchTotalProcessed: 2,
      batchSuccessCount: 1,
      batchFailureCount: 1,
    },
  ],
])('live: %s', (_name, type, payload, expected) => {
  // The reply's own metadata must survive beside what is read from the action, hence the "process"
  // entry in each case.
  const metadata = buildResponseMetadata({ metadata: { process: 'kept' }, action: { type, payload } });
  expect(metadata).toMatchObject({ process: 'kept', ...expected });
  // toMatchObject can't show that a field is absent, so this is checked in both directions. In the
  // first row the payload has a single task with id 9 next to the results, and it must not appear
  // as taskId.
  expect('taskId' in metadata).toBe('taskId' in expected);
});

test('only a plain reply has its consumed items listed by the app', () => {
  // Has no metadata of its own, so whatever comes out stems from the action.
  const reply = {
    action: { type: 'MULTIPLE_FRIDGE_ITEMS_CONSUMED', payload: { results: [{ itemName: 'Milk' }] } },
  };
  expect(buildResponseMetadata(reply).batchConsumeItems).toMatchObject([{ itemName: 'Milk' }]);
  // toEqual is strict about further fields: for a streamed reply the action adds nothing, not even
  // its type.
  expect(buildResponseMetadata(reply, { isStreamed: true })).toEqual({});
});

// The price "¥1,030.50" loses its sign and comma and becomes the number 1030.5; a missing one
// becomes 0. A flat field wins over the nested record: subscriptionIsActive stays false although
// the record says true, while the dates, which are only in the record, are still taken from there.
// Of several fridge items the first gives the id, and their number gives both the name "3 items"
// and the quantity 3.
test.each<[string, Record<string, unknown>, Record<string, unknown>]>([
  [
    'a price with its sign',
    { subscription: { id: 1, price: '¥1,030.50' } },
    { subscriptionId: '1', subscriptionPrice: 1030.5, subscriptionName: 'Untitled subscription' },
  ],
  ['no price at all', { subscriptionId: 1 }, { subscriptionPrice: 0, subscriptionIsActive: true }],
  [
    'a subscription that has ended since',
    {
      subscriptionId: 1,
      subscriptionIsActive: false,
      subscription: { isActive: true, startDate: '2024-01-01', nextBillingDate: '2024-06-01' },
    },
    {
      subscriptionIsActive: false,
      subscriptionStartDate: '2024-01-01',
      subscriptionNextBillingDate: '2024-06-01',
    },
  ],
  [
    'the first of several habits',
    {
      action: 'HABITS_QUERIED',
      habits: [
        { id: 4, title: 'Walk' },
        { id: 5, isCompletedToday: true },
      ],
    },
    { habitId: '4', habitTitle: 'Walk', habitIsCompleted: false },
  ],
  ['a habit without a name', { habits: [{ id: 4 }] }, { habitId: '4', habitTitle: 'Untitled habit' }],
  [
    'several items over a single one',
    { fridgeItem: { id: 1, name: 'Milk' }, fridgeItems: [{ id: 7 }, { id: 8 }, { id: 9 }] },
    { fridgeItemId: '7', fridgeItemName: '3 items', fridgeItemQuantity: 3, fridgeItemIcon: 'list' },
  ],
  [
    'a habit that was checked in',
    { action: 'HABIT_CHECKED_IN', habit: { id: 4, title: 'Walk' } },
    { actionType: 'HABIT_CHECKED_IN', habitId: '4', habitIsCompleted: true },
  ],
])('stored: %s', (_name, metadata, expected) => {
  expect(stored({ metadata }).metadata).toMatchObject(expected);
});

test('a stored message is read whatever it lacks', () => {
  // The spaces around the camera matter: with an image the text is dropped all the same, and
  // without one it is kept exactly, spaces included.
  const camera = { role: 'user', parts: [{ text: ' 📷 ' }] };
  expect(stored({ ...camera, images: [{ url: 'a' }] })).toMatchObject({
    id: '5',
    content: '',
    isUser: true,
    metadata: { messageKind: 'image' },
  });
  // Without an image the camera is what the user wrote, so it must not vanish.
  expect(stored(camera).content).toBe(' 📷 ');
  // With neither id nor clientMessageId, an id is made that contains the message's time in
  // milliseconds.
  expect(stored({ id: undefined }).id).toBe(`msg-${Date.parse(timestamp)}-2`);
  // The clientMessageId is preferred to a made-up id, and missing parts give an empty text instead
  // of an error.
  expect(stored({ id: undefined, clientMessageId: 'ai-1', parts: undefined })).toMatchObject({
    id: 'ai-1',
    content: '',
  });
});
