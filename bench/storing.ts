import { makeTask } from '../src/domain/tasks/taskFixture';
import { stateText } from '../src/platform/stateText';
import { type Figure, median, round } from './figures';

/** What it costs to turn a store of 2,000 tasks into its record again after one tick. */
export function measureStoring(): Figure {
  let tasks = Array.from({ length: 2000 }, (_, id) =>
    makeTask({ id, description: 'A few more words. '.repeat(20) }),
  );
  const textOf = () => {
    const begun = performance.now();
    const text = stateText({ incompleteTasks: tasks, completedTasks: [] });
    // The storage reads it to its end.
    Buffer.byteLength(text ?? '');
    return performance.now() - begun;
  };
  const whole = textOf();
  const ticks = Array.from({ length: 50 }, (_, ticked) => {
    tasks = tasks.map((task) => (task.id === ticked ? { ...task, status: 'COMPLETED' } : task));
    return textOf();
  });
  return {
    what: 'storing a tick among 2,000 tasks',
    value: median(ticks),
    unit: 'ms',
    target: 3,
    parts: `the whole store, once a start: ${round(whole)} ms`,
  };
}
