import { z } from 'zod';
import { cutText } from '../../src/domain/chat/cutText';
import { LONGEST_DESCRIPTION } from '../../src/domain/tasks/textLengths';
import { clock } from '../../src/platform/clock';

/** Read as milliseconds. */
export const instant = z.iso.datetime({ offset: true }).transform((text) => Date.parse(text));

/**
 * When a choice was made that has no record with times of its own. None is later than now: so whoever has seen the last
 * one, on whatever device, can make a later one.
 */
export const changeTime = instant.optional().transform((time) => Math.min(time ?? clock.now(), clock.now()));

/** An id in a path or a query; what is none belongs to no record. */
export const recordId = z.coerce.number().catch(0);

/** While a request is worked on, everybody else waits: so what comes in one is limited. */
export const listOf = <Item extends z.ZodType>(item: Item) => z.array(item).max(500);

/**
 * Words that come along with something else, such as a note on what was done. Lists read them, so very long ones are
 * cut: refused, they would take with them what they are about.
 */
export const wordsUpTo = (most: number) => z.string().transform((text) => cutText(text, most));
export const note = wordsUpTo(LONGEST_DESCRIPTION);

/** What a change may say of a record: what it leaves out stays, also where a new record has a default. */
export function changesOf<Shape extends z.ZodRawShape>(
  record: z.ZodObject<Shape>,
): z.ZodType<Partial<z.output<z.ZodObject<Shape>>>> {
  const fields = Object.entries(record.shape).map(([name, field]) => [
    name,
    z.optional(field instanceof z.ZodDefault ? field.unwrap() : field),
  ]);
  return z.object(Object.fromEntries(fields)) as never;
}
