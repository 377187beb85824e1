import { z } from 'zod';
import { isDayKey } from '../../../src/domain/health/cycle';

/** A day of the device: the service never works out "today" for it. */
export const day = z.string().refine(isDayKey, 'This is no day');
