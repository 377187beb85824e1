import type { Area } from '../core/area';

/** Not built yet: the calendars of Google's accounts. */
export const calendar: Area = { name: 'calendar' };
