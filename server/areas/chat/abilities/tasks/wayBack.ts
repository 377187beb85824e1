import type { TaskChanges, TaskInput } from '../../../tasks/taskInput';

/** What would take back an answer's action; it stands on its message. */
export type WayBack =
  /** These were added, perhaps with a plan of their steps. */
  | { added: number[]; planId?: number }
  | ChangeBack
  /** Several were changed at one go. */
  | { changed: ChangeBack[] }
  /** This was deleted, with its steps. */
  | { lost: TaskInput; steps: TaskInput[] };

export interface ChangeBack {
  id: number;
  was: TaskChanges;
}
