import type { Area } from '../core/area';

/** Every area of the service, in the order in which their tables are made. */
export const areas: Area[] = [];
