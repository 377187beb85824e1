import type { Area } from '../core/area';

/** Not built yet: the fridge, the cabinet and the weather. */
export const household: Area = { name: 'household' };
