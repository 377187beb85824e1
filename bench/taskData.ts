import { changedChecklists } from '@/domain/tasks/checklists';
import { mergeIncrementalTasks, type TaskLists } from '@/domain/tasks/mergeTaskLists';
import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { findTask, putFirst, removeFromList } from '@/domain/tasks/taskLists';

/** What the task lists cost beside reading the same answer as JSON, and how long a tick keeps its row waiting. */
const small = measureFirstPull(1000);
const large = measureFirstPull(10_000);
const tick = measureTick(2000);

const row = (what: string, value: number, unit: string, limit: number) => {
  const isMet = value <= limit;
  if (!isMet) process.exitCode = 1;
  console.log(`${isMet ? 'ok    ' : 'FAILED'} ${what}: ${value.toFixed(2)} ${unit} (at most ${limit})`);
};
row('merging a first pull of 10,000 tasks', large.merge / large.parse, 'times its JSON parse', 3);
row('cost per task at 10,000 against 1,000', large.merge / 10 / small.merge, 'times', 2);
row('moving a ticked task among 2,000', tick, 'ms', 1);

function measureFirstPull(count: number): { parse: number; merge: number } {
  const answer = JSON.stringify(Array.from({ length: count }, (_, index) => servedTask(index + 1)));
  let tasks: Task[] = [];
  const parse = median(() => {
    tasks = JSON.parse(answer);
  });
  const merge = median(() => {
    let lists: TaskLists = { incompleteTasks: [], completedTasks: [] };
    mergeIncrementalTasks(
      (merged) => {
        lists = merged;
      },
      () => lists,
      tasks,
      [],
    );
    changedChecklists({}, tasks);
  });
  return { parse, merge };
}

function measureTick(count: number): number {
  let open = Array.from({ length: count }, (_, index) => servedTask(index + 1));
  let finished: Task[] = [];
  let id = 0;
  return median(() => {
    id++;
    const task = findTask(open, id);
    if (!task) throw new Error('The task is not found');
    open = removeFromList(open, task);
    finished = putFirst(finished, { ...task, status: 'COMPLETED' });
  }, count);
}

function servedTask(id: number): Task {
  const time = new Date(Date.UTC(2024, 0, 1) + id * 4_321_000).toISOString();
  const wallTime = time.slice(0, 19).replace('T', ' ');
  const isFinished = id % 4 === 0;
  return makeTask({
    id,
    clientId: `${1_700_000_000_000 + id}_a1b2c3d4`,
    title: `Task number ${id} with a title of the usual length`,
    description: id % 3 ? null : 'Some **markdown** that says a little more about what is to be done.',
    status: isFinished ? 'COMPLETED' : 'PENDING',
    dueAt: id % 2 ? time : null,
    dueAtLocal: id % 2 ? wallTime : null,
    createdAt: time,
    updatedAt: time,
    completedAt: isFinished ? time : null,
    completedAtLocal: isFinished ? wallTime : null,
    clientUpdatedAt: time,
    serverUpdatedAt: time,
    subtasks: [],
    _count: { subTasks: 0, completedSubTasks: 0 },
  });
}

/** The first runs warm the engine up; they don't count much in the middle of all. */
function median(run: () => void, times = 31): number {
  const taken = Array.from({ length: times }, () => {
    const begun = performance.now();
    run();
    return performance.now() - begun;
  });
  return taken.sort((a, b) => a - b)[Math.floor(times / 2)] ?? 0;
}
