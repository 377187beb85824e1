import { z } from 'zod';
import { normalizeRruleInput, validateRrule } from '../../../src/domain/tasks/repeatRule';

/** RFC 5545 without DTSTART; an empty one stands for no repetition. */
export const repeatRule = z
  .string()
  .max(500)
  .refine((rule) => !rule.trim() || validateRrule(rule).valid, 'This repeat rule can’t be used')
  .transform((rule) => normalizeRruleInput(rule) || null);
