import { z } from 'zod';

/** Read as milliseconds. */
export const instant = z.iso.datetime({ offset: true }).transform((text) => Date.parse(text));

/** An id in a path or a query; what is none belongs to no record. */
export const recordId = z.coerce.number().catch(0);

/** While a request is worked on, everybody else waits: so what comes in one is limited. */
export const listOf = <Item extends z.ZodType>(item: Item) => z.array(item).max(500);
