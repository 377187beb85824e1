import { z } from 'zod';

/** What somebody looks for among all messages; more than a few words would take everybody's time. */
export const searchWords = z.string().transform((words) => words.slice(0, 200));
