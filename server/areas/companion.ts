import type { Area } from '../core/area';

/** Not built yet: how the companion looks and speaks, and what it remembers. */
export const companion: Area = { name: 'companion' };
