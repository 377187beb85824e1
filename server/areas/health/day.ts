import { z } from 'zod';

/** A day of the device: the service never works out "today" for it. */
export const day = z.iso.date('This is no day');
