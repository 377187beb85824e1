import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { makeProject } from './fixtures';
import { completedInOrder, linkedTasks, openInOrder, withCounts } from './linkedTasks';
import type { ProjectTaskSummary } from './project';
import { recentTasks } from './recentTasks';

const day = (number: number) => `2024-05-0${number}T08:00:00.000Z`;
const idsOf = (tasks: readonly Task[] = []) => tasks.map(({ id }) => id);
const told = (fields: Partial<ProjectTaskSummary>) =>
  ({ ...makeTask({ id: fields.id }), due_at: null, start_at: null, ...fields }) as ProjectTaskSummary;

test('of a project’s open tasks the three that were changed last are shown, steps not among them', () => {
  const open = [
    makeTask({ id: 1, projectId: 7, updatedAt: day(2) }),
    makeTask({ id: 2, projectId: 7, updatedAt: day(5), parentId: 1 }),
    makeTask({ id: 3, projectId: 7, updatedAt: day(4) }),
    makeTask({ id: 4, projectId: 7, updatedAt: day(4) }),
    makeTask({ id: 5, projectId: 7, updatedAt: day(3) }),
    // Made here, before the service had named the project.
    makeTask({ id: 6, projectId: -70, updatedAt: day(6) }),
  ];
  const projects = [makeProject({ id: 7, clientId: '70_abc' })];
  expect(idsOf(recentTasks(projects, open, []).get(7))).toEqual([6, 3, 4]);
  // One that was ticked stays where it is, and comes first when it has left the open ones.
  const ticked = makeTask({ id: 4, projectId: 7, updatedAt: day(9), status: 'COMPLETED' });
  expect(idsOf(recentTasks(projects, open, [ticked]).get(7))).toEqual([6, 3, 4]);
  const others = open.filter(({ id }) => id !== 4);
  expect(idsOf(recentTasks(projects, others, [ticked]).get(7))).toEqual([4, 6, 3]);
});

test('the device’s copy of a task decides, also whether it belongs to the project', () => {
  const project = makeProject({
    id: 7,
    tasks: [
      told({ id: 1, projectId: 7 }),
      told({ id: 2, projectId: 7, status: 'LATER', priority: 'NONE', due_at: day(3) }),
      told({ id: 3, projectId: 7 }),
      told({ id: 4, projectId: 7, status: 'CANCELLED' }),
    ],
  });
  const held = [makeTask({ id: 1, projectId: 8 }), makeTask({ id: 9, projectId: 7 })];
  const tasks = linkedTasks({ project, held, deletedIds: new Set([3]) });
  expect(idsOf(tasks)).toEqual([9, 2]);
  expect(tasks[1]).toMatchObject({ status: 'PENDING', priority: 'MEDIUM', dueAt: day(3) });
});

test('what is begun comes first, then what is due, what matters and what is old', () => {
  const tasks = [
    makeTask({ id: 1, createdAt: day(2) }),
    makeTask({ id: 2, createdAt: day(1) }),
    makeTask({ id: 3, dueAt: day(5), priority: 'HIGH' }),
    makeTask({ id: 4, dueAt: day(5), priority: 'URGENT' }),
    makeTask({ id: 5, status: 'IN_PROGRESS' }),
    makeTask({ id: 6, status: 'COMPLETED', completedAt: null, updatedAt: day(4) }),
    makeTask({ id: 7, status: 'COMPLETED', completedAt: day(5) }),
  ];
  expect(idsOf(openInOrder(tasks))).toEqual([5, 4, 3, 2, 1]);
  expect(idsOf(completedInOrder(tasks))).toEqual([7, 6]);
});

test('a project’s figures follow its tasks before the service has heard of them, once all are known', () => {
  const counts = { openCount: 2, completedCount: 2 };
  const old = { taskCount: 4, completedTasks: 1, calculatedProgress: 25 };
  const known = makeProject({ id: 7, ...old, tasks: [] });
  expect(withCounts(known, counts)).toMatchObject({ completedTasks: 2, calculatedProgress: 50 });
  expect(withCounts(makeProject({ id: -7 }), counts)).toMatchObject({ taskCount: 4, calculatedProgress: 50 });
  expect(withCounts(makeProject({ id: 7, ...old }), counts)).toMatchObject(old);
});
