import { z } from 'zod';
import { DESCRIPTION_LENGTH, TITLE_LENGTH } from '../../../src/domain/goals/goal';

/** What goals and projects have in common in what people enter. */
export const planningInput = {
  title: z.string().trim().min(1).max(TITLE_LENGTH),
  description: z.string().trim().max(DESCRIPTION_LENGTH).nullable().default(null),
  icon: z.string().min(1).max(50),
  color: z.string().regex(/^#[0-9a-fA-F]{6}$/),
};

/** A moment as the devices write it. */
export const moment = z.iso.datetime({ offset: true }).nullable().default(null);
