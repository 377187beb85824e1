import { buildEditedTask } from './localTask';
import type { TaskMutationInput } from './task';
import { makeTask } from './taskFixture';

const reminder = { unit: 'hours', value: 1, relative_to: 'due_at' } as const;
const reminders = [reminder];
const held = makeTask({ reminders, rruleString: 'FREQ=DAILY' });
const edited = (changes: TaskMutationInput) =>
  buildEditedTask(1, held, changes, { userId: 'u1', now: '2030-05-31T09:00:00.000Z' });

test('a form that is opened before the service has answered finds what was changed', () => {
  const earlier = [{ ...reminder, value: 2 }];
  expect(edited({ reminders: earlier, rruleString: null })).toMatchObject({
    reminders: earlier,
    rruleString: null,
  });
  expect(edited({ reminders: [] }).reminders).toEqual([]);
  expect(edited({ title: 'Run' }).reminders).toBe(reminders);
});
