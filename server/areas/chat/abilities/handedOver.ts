import { appTexts } from '../answers/appTexts';
import { fresh, say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Answer, Said } from '../assistantTypes';
import type { ChatLanguage } from '../understanding/languageOf';

/** The lines that screens of the app write to the chat in the user's name. */
const LINES = (Object.keys(TASK_TEXTS) as ChatLanguage[]).map((language) => {
  const t = appTexts(language);
  const line = (key: Parameters<typeof t>[0], values?: Parameters<typeof t>[1]) =>
    t(key, values).replace(/[^\S\n]+/g, ' ');
  const [before = '', after = ''] = line('tasks.completion_note.chat_done_named', { title: '\n' }).split(
    '\n',
  );
  return {
    language,
    done: line('tasks.completion_note.chat_done'),
    before,
    after,
    note: line('focus.completion.chat_message_line4', { summary: '' }).trim(),
    stuck: [line('focus.stuck_chat_message'), line('focus.countup_stuck_chat_message')],
  };
});

/**
 * Answers a note on what was just finished, and whoever is stuck in a focus session. The app has put both into words, so
 * there is no wish in them, and what was finished is ticked off already.
 */
export function handedOver(said: Said): Answer | null {
  const [first = '', second = ''] = said.written.split('\n');
  // "@Water the plants" and a line, or in one line "@Taxes I'm having difficulties …"
  const isMention = first.startsWith('@');
  for (const { language, done, before, after, note, stuck } of LINES) {
    const isNamed = first.startsWith(before) && first.endsWith(after) && second.startsWith(note);
    const title =
      isMention && second === done ? first.slice(1) : isNamed && first.slice(before.length, -after.length);
    if (title) return { text: say(fresh(TASK_TEXTS[language].finished, said), { title }), reaction: '🎉' };
    if (stuck.some((words) => first === words || (isMention && first.endsWith(` ${words}`))))
      return { text: fresh(SMALL_TALK[language].stuck ?? [], said), metadata: { topic: 'stuck' } };
  }
  return null;
}
