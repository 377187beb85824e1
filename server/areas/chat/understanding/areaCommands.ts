import { hearFocusCommand } from './focusCommands';
import { hearHabitCommand } from './habitCommands';
import type { ChatLanguage } from './languageOf';

type Hear = (text: string, own: ChatLanguage) => object | null;

/** What each area hears as said to it, from its own `<area>Commands.ts`; tasks hear what is left. */
const HEARERS: Hear[] = [hearFocusCommand, hearHabitCommand];

/** Whether somebody wants something of an area other than the tasks. */
export const isForArea: (text: string, own: ChatLanguage) => boolean = (text, own) =>
  HEARERS.some((hear) => hear(text, own) !== null);
