import { z } from 'zod';

/**
 * As much as an entrance takes, by its own description: lists and texts are as long as they may be, and about `room`
 * signs in all. What can’t be text gets one of the samples.
 */
export function inputFilledWith(text: string, room: number, schema: z.ZodType): unknown {
  const fill = (inner: unknown, share = room) => inputFilledWith(text, share, inner as z.ZodType);
  if (schema instanceof z.ZodObject) {
    const fields = Object.entries(schema.shape)
      // Made-up ids only lead past the work.
      .filter(([name, field]) => !(/ids?$/i.test(name) && takes(field, undefined)))
      .map(([name, field]) => [name, fill(field)]);
    return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
  }
  if (schema instanceof z.ZodIntersection) {
    return { ...(fill(schema.def.left) as object), ...(fill(schema.def.right) as object) };
  }
  if (WRAPPERS.some((kind) => schema instanceof kind)) return fill((schema as z.ZodOptional).unwrap());
  if (schema instanceof z.ZodArray) {
    const small = fill(schema.element, 1);
    const length = COUNTS.find((count) => count <= room && takes(schema, Array(count).fill(small))) ?? 0;
    return Array(length).fill(fill(schema.element, room / Math.max(1, length)));
  }
  if (schema instanceof z.ZodPipe) {
    const before = fill(schema.in);
    if (takes(schema, before)) return before;
  }
  if (schema instanceof z.ZodEnum) return schema.options[0];
  const values = schema instanceof z.ZodUnion ? schema.options.map((option) => fill(option)) : [];
  const texts = [room, ...LENGTHS].filter((length) => length <= room).map((length) => text.slice(0, length));
  return [...values, ...texts, ...SAMPLES].find((value) => takes(schema, value));
}

const WRAPPERS = [z.ZodOptional, z.ZodNullable, z.ZodDefault, z.ZodCatch];
const LENGTHS = [100_000, 10_000, 5000, 2000, 1000, 500, 200, 100, 50, 20, 3, 1];
const COUNTS = [3000, 1000, 500, 300, 100, 60, 50, 20, 7, 3, 1];
const SAMPLES = [
  // A rule that is searched through for decades and never finds a day.
  'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29;BYDAY=MO',
  '2000-01-01T00:00:00.000Z',
  '2026-05-04',
  '08:30',
  'Europe/Berlin',
  'en',
  '#4a90e2',
  'https://a.example/b.png',
  '1',
  ...[1_000_000, 10_000, 1000, 100, 10, 1, 0],
  true,
  {},
];

export function takes(schema: z.ZodType, value: unknown): boolean {
  try {
    return schema.safeParse(value).success;
  } catch {
    // A rule that was searched for too long.
    return false;
  }
}
