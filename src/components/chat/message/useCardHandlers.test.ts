import { renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import type { CardHandlers, CardPresses } from './types';
import { useCardHandlers } from './useCardHandlers';

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));
const push = jest.mocked(router.push);

type Handler = Exclude<keyof CardHandlers, 'handleWeatherPress'>;

const task = { id: 5, rruleString: 'FREQ=DAILY' } as ChatMessageMetadata['task'];
const instance = { ...task, recurrenceMasterId: 4 } as ChatMessageMetadata['task'];

function press(handler: Handler, metadata: ChatMessageMetadata, presses: CardPresses = {}, options = {}) {
  push.mockClear();
  const { result } = renderHook(() => useCardHandlers(metadata, presses, options));
  result.current[handler]('7');
  return push.mock.calls.map(([href]) => href).join();
}

test.each<[Handler, ChatMessageMetadata, string]>([
  ['handleTaskPress', { taskId: '3' }, '/task/3'],
  ['handleTaskPress', {}, ''],
  ['handleBatchTaskPress', {}, '/task/7'],
  ['handleRecurringTaskPress', { recurringTaskId: 9, taskId: '3' }, '/recurring-task/9'],
  ['handleRecurringTaskPress', { isRecurringTemplate: true, taskId: '3', task }, '/recurring-task/3'],
  ['handleRecurringTaskPress', { taskId: '3', task }, '/recurring-task/5'],
  ['handleRecurringTaskPress', { taskId: '3', task: instance }, ''],
  ['handleSubscriptionPress', { subscriptionId: '3' }, '/subscription-form?id=3'],
  ['handleFridgeItemPress', {}, '/fridge'],
  ['handleHabitPress', { habitId: '3' }, '/habits'],
  ['handleCabinetItemPress', { cabinetItemId: 3 }, '/cabinet'],
  ['handleDecompositionPress', { decompositionParentTaskId: 3 }, '/task/3'],
  ['handlePlanPress', { planId: 3 }, '/plans/3'],
  ['handlePagePress', { page: { pageId: 3, title: 'Garden' } }, '/pages/3'],
])('%s of %j opens %j', (handler, metadata, expected) => {
  expect(press(handler, metadata)).toBe(expected);
  expect(press(handler, metadata, {}, { disableNavigation: true })).toBe('');
});

test('what the screen does itself comes first, once there is something to do it with', () => {
  const onFridgeItemPress = jest.fn();
  expect(press('handleFridgeItemPress', { fridgeItemId: '3' }, { onFridgeItemPress })).toBe('');
  expect(press('handleFridgeItemPress', {}, { onFridgeItemPress })).toBe('/fridge');
  press('handleFridgeItemPress', { fridgeItemId: '3' }, { onFridgeItemPress }, { disableNavigation: true });
  expect(onFridgeItemPress.mock.calls).toEqual([['3']]);
});
