import { z } from 'zod';
import { type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { type TaskDesk, taskNews } from './taskDesk';

/** There is no language model here: these first steps suit any task. */
const STEPS = {
  complex: [
    'Write down what "done" looks like',
    'List the parts that it consists of',
    'Get ready what the first part needs',
    'Do the first part',
    'Look at what is left and choose the next part',
  ],
  atomic: [
    'Take out the one thing that you need first',
    'Set a timer to two minutes and begin',
    'When it rings, stop or go on: both count',
  ],
};

export function breakdownEndpoint({ store, writer, find, readChecklist }: TaskDesk): Endpoint {
  return endpoint({
    method: 'POST',
    path: '/api/ai/decompose',
    body: z.object({ taskId: z.number(), mode: z.enum(['auto', 'complex', 'atomic']).default('auto') }),
    handle({ user, body: { taskId, mode }, push }) {
      const task = find(user.id, taskId);
      if (store.subtasksOf(task.id).length > 0) {
        throw refuse(409, 'This task has its steps already', { code: 'TASK_ALREADY_DECOMPOSED' });
      }
      for (const title of STEPS[mode === 'auto' ? 'complex' : mode]) {
        writer.create(user.id, { title, parentId: task.id });
      }
      push(...taskNews('updated', task.id));
      return readChecklist(task);
    },
  });
}
