import { makeTask } from '@/domain/tasks/taskFixture';
import { askRecurringDeleteScope, useRecurringDeletePromptStore } from './recurringDeletePrompt';

test('a second question answers the first with nothing', async () => {
  const first = askRecurringDeleteScope(makeTask({ id: 1 }));
  const second = askRecurringDeleteScope(makeTask({ id: 2 }));
  expect(await first).toBeNull();
  expect(useRecurringDeletePromptStore.getState().task?.id).toBe(2);
  useRecurringDeletePromptStore.getState().settle('future');
  expect(await second).toBe('future');
  expect(useRecurringDeletePromptStore.getState().task).toBeNull();
});
