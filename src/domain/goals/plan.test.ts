import { type Plan, planWithTasks } from './plan';

const plan = {
  status: 'ACTIVE',
  progress: 0,
  tasks: [
    { id: 1, title: 'Flour', status: 'PENDING' },
    { id: 2, title: 'Eggs', status: 'PENDING' },
  ],
} as Plan;

test.each([
  ['nothing of it', [], ['PENDING', 'PENDING'], 0, 'ACTIVE'],
  ['one ticked step', [1], ['COMPLETED', 'PENDING'], 50, 'ACTIVE'],
  ['all of them ticked', [1, 2], ['COMPLETED', 'COMPLETED'], 100, 'COMPLETED'],
])('a plan follows what the device knows: %s', (_, ticked, statuses, progress, status) => {
  const done = new Set<number>(ticked);
  const shown = planWithTasks(plan, (id) => (done.has(id) ? 'COMPLETED' : undefined));
  expect(shown.tasks.map((task) => task.status)).toEqual(statuses);
  expect([shown.progress, shown.status]).toEqual([progress, status]);
});
