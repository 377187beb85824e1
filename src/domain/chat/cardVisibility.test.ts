import type { Task } from '@/domain/tasks/task';
import { getCardVisibility, hasAnyCard } from './cardVisibility';
import type { ChatMessageMetadata } from './chatMetadata';

const task = (fields: Partial<Task>) => fields as Task;
const titled = { taskId: '1', taskTitle: 'Tea' };
const batch = { batchFridgeItems: [{ name: 'Milk' }] };
const day = { date: '2024-05-10', condition: 'Clear', high: 20, low: 10 };

/** The names of the flags without "shouldShow" and "Card". */
function cardsOf(metadata: Record<string, unknown> | undefined, isUser = false): string[] {
  const visibility = getCardVisibility(isUser, metadata as ChatMessageMetadata);
  const cards = Object.entries(visibility)
    .filter(([name, shows]) => name.startsWith('shouldShow') && shows)
    .map(([name]) => name.slice(10, -4));
  cards.push(...visibility.weatherReports.map(() => 'Weather'));
  expect(hasAnyCard(visibility)).toBe(cards.length > 0);
  return cards;
}

test.each<[string, Record<string, unknown> | undefined, string[]]>([
  ['nothing', undefined, []],
  ['a task', titled, ['Task']],
  ['a blank title', { taskId: '1', taskTitle: '  ' }, []],
  ['a template', { ...titled, task: task({ rruleString: 'FREQ=DAILY' }) }, ['RecurringTask']],
  ['an instance', { ...titled, task: task({ rruleString: 'FREQ=DAILY', recurrenceMasterId: 2 }) }, ['Task']],
  ['a template without a title', { recurringTaskId: 3 }, []],
  ['a fridge item', { fridgeItemName: 'Milk', action: 'FRIDGE_ITEM_ADDED' }, ['Fridge']],
  ['a failure', { fridgeItemName: 'Milk', actionType: 'FRIDGE_ITEM_CONSUME_FAILED' }, []],
  [
    'one with its record',
    { fridgeItemName: 'Milk', fridgeItem: {}, actionType: 'FRIDGE_ITEM_CONSUME_FAILED' },
    ['Fridge'],
  ],
  ['items', { ...batch, actionType: 'MULTIPLE_FRIDGE_ITEMS_ADDED' }, ['BatchFridge']],
  [
    'items typed as one',
    { ...batch, actionType: 'MULTIPLE_FRIDGE_ITEMS_ADDED', action: 'FRIDGE_ITEM_ADDED' },
    [],
  ],
  ['no items', { batchFridgeItems: [], actionType: 'MULTIPLE_FRIDGE_ITEMS_ADDED' }, []],
  ['an unknown habit action', { habitTitle: 'Walk', actionType: 'HABIT_LOGGED' }, []],
  [
    'no steps',
    {
      decompositionParentTaskTitle: 'Tea',
      decompositionSubtaskCount: 0,
      actionType: 'TASK_DECOMPOSED_WITH_SUBTASKS',
    },
    [],
  ],
  ['a plan called by a number', { planId: 1, planTitle: 42 }, ['Plan']],
  ['a page', { page: { pageId: ' 7 ', title: 'Garden' } }, ['Page']],
  ['a page without a number', { page: { pageId: 'abc', title: 'Garden' } }, []],
  ['a target as a text', { focusTargetSelection: 'true', actionType: 'FOCUS_TARGET_SELECTION' }, []],
  ['forecasts', { weather: [{ daily: [] }, null, { daily: [day, day] }] }, ['Weather']],
  [
    'several things',
    { ...titled, planId: 1, planTitle: 'Swim', weather: [{ daily: [day] }] },
    ['Task', 'Plan', 'Weather'],
  ],
])('shows the cards of %s', (_name, metadata, cards) => {
  expect(cardsOf(metadata)).toEqual(cards);
  expect(cardsOf(metadata, true)).toEqual([]);
});
