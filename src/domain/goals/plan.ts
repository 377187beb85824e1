import type { SimpleRecord } from '@/domain/records/recordWrites';

/** What the assistant has worked out with the user in a chat; how far it is says its tasks. */
export interface Plan extends SimpleRecord {
  title: string;
  /** DRAFT, ACTIVE, COMPLETED or ARCHIVED. */
  status: string;
  /** In percent. */
  progress: number;
  /** Markdown. */
  content: string;
  tasks: { id: number; title: string; status: string }[];
  /** The chat in which it was made. */
  conversationId: string | number | null;
}

/** As its tasks stand on the device, which may know more of them than the service has told. */
export function planWithTasks(plan: Plan, statusOf: (taskId: number) => string | undefined): Plan {
  const tasks = plan.tasks.map((task) => ({ ...task, status: statusOf(task.id) ?? task.status }));
  if (tasks.every(({ status }, at) => status === plan.tasks[at]?.status)) return plan;
  const done = tasks.filter(({ status }) => status === 'COMPLETED').length;
  return {
    ...plan,
    tasks,
    status: done === tasks.length ? 'COMPLETED' : plan.status === 'COMPLETED' ? 'ACTIVE' : plan.status,
    progress: Math.round((100 * done) / tasks.length),
  };
}
