import type { TaskPriority } from '../../../../src/domain/tasks/task';
import { ONLY_PRIORITY, PRIORITIES } from './priorityWords';

/** How urgent somebody says that a thing is. */
export const priorityIn = (text: string): TaskPriority =>
  PRIORITIES.find(([, words]) => words.test(text))?.[0] ?? 'HIGH';

/** "High priority" alone tells how urgent a thing is, and is no name for it. */
export const isPriority = (text: string): boolean => ONLY_PRIORITY.test(text.trim());
