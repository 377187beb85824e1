import type { Area } from '../core/area';

/** Not built yet: what is next, routines, rituals and what the assistant watches over. */
export const home: Area = { name: 'home' };
