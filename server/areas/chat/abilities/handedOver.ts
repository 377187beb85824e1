import { asPattern } from '../../../core/asPattern';
import { DEAF } from '../../voice/deaf';
import { appTexts } from '../answers/appTexts';
import { DEAF_TEXTS } from '../answers/deafTexts';
import { fresh, say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Answer, Said } from '../assistantTypes';
import type { ChatLanguage } from '../understanding/languageOf';
import { LOSS } from '../understanding/tellingWords';

/** What screens of the app write to the chat in the user's name. */
const LINES = (Object.keys(TASK_TEXTS) as ChatLanguage[]).map((language) => {
  const t = appTexts(language);
  const line = (...text: Parameters<typeof t>) => asPattern(t(...text).trim());
  const done = line('tasks.completion_note.chat_done');
  const doneNamed = line('tasks.completion_note.chat_done_named', { title: '@' }).replace('@', '(.+)');
  const note = line('focus.completion.chat_message_line4', { summary: '' });
  const stuck = [line('focus.stuck_chat_message'), line('focus.countup_stuck_chat_message')];
  return {
    language,
    finished: [new RegExp(`^@(.+)\n${done}`), new RegExp(`^${doneNamed}\n${note}`)],
    // "@Taxes I'm having difficulties …"
    stuck: new RegExp(`^(?:@.+ )?(?:${stuck.join('|')})(?:\n|$)`),
  };
});

/**
 * Answers a note on what was just finished, whoever is stuck in a focus session, and whoever speaks to a service that
 * understands no speech. The app has put it into words, so there is no wish in them, and what was finished is ticked off
 * already.
 */
export function handedOver(said: Said): Answer | null {
  if (Object.values(DEAF).includes(said.written)) return { text: DEAF_TEXTS[said.language] };
  for (const { language, finished, stuck } of LINES) {
    const title = finished.map((line) => line.exec(said.written)?.[1]).find(Boolean);
    // Nobody celebrates a funeral.
    if (title && LOSS.test(title)) return { text: say(TASK_TEXTS[language].ended, { title }) };
    if (title) return { text: say(fresh(TASK_TEXTS[language].finished, said), { title }), reaction: '🎉' };
    if (stuck.test(said.written))
      return { text: fresh(SMALL_TALK[language].stuck, said), metadata: { topic: 'stuck' } };
  }
  return null;
}
