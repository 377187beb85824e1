import type { Area } from '../core/area';

/** Not built yet: the bot on the desktop and its devices. */
export const quillbeam: Area = { name: 'quillbeam' };
