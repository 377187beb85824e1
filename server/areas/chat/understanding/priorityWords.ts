import type { TaskPriority } from '../../../../src/domain/tasks/task';
import { anyOf, asWhole } from './words';

/** The first that fits counts. */
const PRIORITIES: [TaskPriority, RegExp][] = [
  ['LOW', anyOf('lowPriority')],
  ['URGENT', anyOf('urgentPriority')],
  ['MEDIUM', anyOf('mediumPriority')],
];

export const ONLY_PRIORITY = asWhole('onlyPriority');

/** How urgent somebody says that a thing is. */
export const priorityIn = (text: string): TaskPriority =>
  PRIORITIES.find(([, words]) => words.test(text))?.[0] ?? 'HIGH';
