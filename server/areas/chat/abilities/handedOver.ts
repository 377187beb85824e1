import type { Translate } from '../../../../src/i18n';
import { asPattern } from '../../../core/asPattern';
import { DEAF } from '../../voice/deaf';
import { appTexts } from '../answers/appTexts';
import { DEAF_TEXTS } from '../answers/deafTexts';
import { fresh, say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Answer, Said } from '../assistantTypes';
import type { ChatLanguage } from '../understanding/languageOf';

/** What screens of the app write to the chat in the user's name, in each language. */
const lineOf = (...text: Parameters<Translate>): string =>
  (Object.keys(TASK_TEXTS) as ChatLanguage[])
    .map((language) => asPattern(appTexts(language)(...text).trim()))
    .join('|');

const DONE = lineOf('tasks.completion_note.chat_done');
const DONE_NAMED = lineOf('tasks.completion_note.chat_done_named', { title: '@' }).replaceAll('@', '(.+)');
const NOTE = lineOf('focus.completion.chat_message_line4', { summary: '' });
const FINISHED = new RegExp(`^(?:@(.+)\n(?:${DONE})|(?:${DONE_NAMED})\n(?:${NOTE}))`);
/** "@Taxes I'm having difficulties …" */
const STUCK = new RegExp(
  `^(?:@.+ )?(?:${lineOf('focus.stuck_chat_message')}|${lineOf('focus.countup_stuck_chat_message')})(?:\n|$)`,
);

/**
 * Answers a note on what was just finished, whoever is stuck in a focus session, and whoever speaks to a service that
 * understands no speech. The app has put it into words, so there is no wish in them, and what was finished is ticked off
 * already.
 */
export function handedOver(said: Said): Answer | null {
  const { written, language } = said;
  if (Object.values(DEAF).includes(written)) return { text: DEAF_TEXTS[language] };
  const title = FINISHED.exec(written)?.slice(1).find(Boolean);
  if (title) return { text: say(fresh(TASK_TEXTS[language].finished, said), { title }), reaction: '🎉' };
  const isStuck = STUCK.test(written);
  return isStuck ? { text: fresh(SMALL_TALK[language].stuck, said), metadata: { topic: 'stuck' } } : null;
}
