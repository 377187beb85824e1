import { z } from 'zod';
import { occurrenceAfter } from '../../../src/domain/tasks/occurrences';
import { normalizeRruleInput, validateRrule } from '../../../src/domain/tasks/repeatRule';
import { refuse } from '../../core/endpoint';
import { remembered } from '../../core/remembered';

/** RFC 5545 without DTSTART; an empty one stands for no repetition. */
export const repeatRule = z
  .string()
  .max(500)
  .refine((rule) => !rule.trim() || isValid(rule), 'This repeat rule can’t be used')
  .transform((rule) => normalizeRruleInput(rule) || null);

/** Most people's tasks share a few rules. */
const isValid = remembered(1000, (rule) => inTime(() => validateRrule(rule).valid));

/** A rule's first date after a time, or null when the series has ended. */
export const nextOccurrence: typeof occurrenceAfter = (...asked) => inTime(() => occurrenceAfter(...asked));

/** Of the processor. While one request is worked on, everybody else waits; hundreds of ordinary rules take a tenth. */
const MOST_MICROSECONDS = 200_000;
let spent = 0;

/** Some rules are searched through for decades, and one request may bring hundreds of them. */
function inTime<T>(search: () => T): T {
  if (spent > MOST_MICROSECONDS) throw refuse(503, 'These repeat rules take too long');
  if (spent === 0) setImmediate(() => (spent = 0));
  const start = process.cpuUsage();
  try {
    return search();
  } finally {
    spent += process.cpuUsage(start).user;
  }
}
