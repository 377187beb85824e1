import { plainWords } from './plainWords';
import { isReminder } from './taskCommands';

/** "New habit: read?", but not "can you add one?" nor "remind me?" */
export const isUnsure = (text: string) => !isReminder(text) && ASKED.test(`${text.split(plainWords(text))}`);

/** What a mere question has around its words, joined by a comma; in "can you add one?" there is more. */
const ASKED = /^¿?, ?[?？]+$/;
