import type { TaskChanges, TaskInput } from '../../../tasks/taskInput';

/** What would take back an answer's action; it stands on its message. */
export type WayBack =
  /** These were added, perhaps with a plan of their steps. */
  | { added: number[]; planId?: number }
  /** These were changed, and what they were before. */
  | { changed: { id: number; was: TaskChanges }[] }
  /** This was deleted, with its steps. */
  | { lost: TaskInput; steps: TaskInput[] };
