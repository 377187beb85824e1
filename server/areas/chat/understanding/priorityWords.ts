import type { TaskPriority } from '../../../../src/domain/tasks/task';
import { anyOf, asWhole, LATIN, wordsFor } from './words';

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

/** A thing to do, and how urgent it is where that stands behind it: "stamps, high priority", "stamps with high priority". */
export function partPriority(matter: string): [thing: string, priority?: string] {
  const { thing, priority } = BEHIND.exec(matter)?.groups ?? {};
  return thing && priority ? [thing, priority] : [matter];
}

const BEHIND = new RegExp(
  `^(?<thing>.+?)(?:\\s*,\\s*|\\s+(?:(?:with|as|mit|als|avec|en|con|de|a|di|với) (?:(?:an?|une) )?)?(?=.*(?:priori|ưu tiên)))(?<priority>${wordsFor('onlyPriority', LATIN)})$`,
  'iu',
);
