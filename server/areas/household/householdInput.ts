import { z } from 'zod';

/** ISO 8601, with or without a time of day; null clears it. */
export const moment = z
  .union([z.iso.datetime({ offset: true, local: true }), z.iso.date()])
  .nullable()
  .default(null);
