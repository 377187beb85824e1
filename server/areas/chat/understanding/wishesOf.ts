import type { ChatLanguage } from './languageOf';
import { hearTaskCommand, type TaskCommand } from './taskCommands';

export interface Piece {
  text: string;
  /** What is to be done with a task, if it sounds like that. */
  wish: TaskCommand | null;
}

/** Where somebody may go on to something else: after a sentence, or within one if another wish follows. */
const PAUSES =
  /(?<end>(?<=[!?]|(?<!\d|\b(?:Dr|Mr|Mrs|Ms|St|Prof|Nr|B|g|ca|bzw))\.)\s+|(?<=[。！？])|\n+)|\s*[,;，、]\s*(?:(?:and|also|then|plus|und|außerdem|dann)\s+|それから|あと|そして|然后|然後|还有|還有)*|\s+(?:and(?: then| also)?|then|plus|und(?: dann| auch)?|außerdem)\s+/giu;

/** "… and I'm nervous about it" */
const OF_ONESELF = /^(?:but |aber )?(?:i'm|i’m|i am|i feel|ich bin|ich hab|ich fühl|mir )/i;

/** "Add milk, remind me to call mom and what's on today?" are three wishes, "add milk, eggs and bread" is one. */
export function wishesOf(text: string, language: ChatLanguage): Piece[] {
  const pieces: (Piece & { start: number })[] = [];
  let start = 0;
  let isNew = true;
  for (const pause of [...text.matchAll(PAUSES), { index: text.length, 0: '', groups: undefined }]) {
    const next = text.slice(start, pause.index).trim();
    const wish = next ? (hearTaskCommand(next, language)?.command ?? null) : null;
    const last = pieces.at(-1);
    if (last && !isNew && !last.wish && wish && !/\p{Script=Latin}/u.test(last.text)) {
      // The verb that tells what it is about comes last: 「牛乳を買って、母に電話しなきゃ」.
      Object.assign(last, { text: text.slice(last.start, pause.index).trim(), wish });
    } else if (!last || isNew || wish || OF_ONESELF.test(next)) pieces.push({ text: next, wish, start });
    // It goes on with what was said.
    else last.text = text.slice(last.start, pause.index).trim();
    isNew = pause.groups?.end !== undefined;
    start = pause.index + pause[0].length;
  }
  return pieces.filter((piece) => piece.text);
}
