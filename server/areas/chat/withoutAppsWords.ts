import { asPattern } from '../../core/asPattern';
import { appTexts } from './answers/appTexts';
import { TASK_TEXTS } from './answers/taskTexts';
import type { ChatLanguage } from './understanding/languageOf';

/** What screens of the app write to the chat around the user's own words. */
const SENTENCES = [
  ...(['tasks.completion_note.chat_done', 'tasks.completion_note.chat_done_named'] as const),
  ...(['focus.stuck_chat_message', 'focus.countup_stuck_chat_message'] as const),
  ...([
    'focus.completion.chat_message_line1',
    'focus.completion.habit_chat_message_line1',
    'focus.completion.chat_message_line2',
    'focus.completion.chat_message_line3',
    'focus.completion.chat_message_subtasks_header',
    'focus.completion.chat_message_line4',
  ] as const),
];

const GAP = '\n';
const NAMES = ['title', 'duration', 'habitTitle', 'subtaskTitle', 'completedCount', 'totalCount', 'summary'];
const GAPS = Object.fromEntries(NAMES.map((name) => [name, GAP]));

const PARTS = (Object.keys(TASK_TEXTS) as ChatLanguage[]).flatMap((language) => {
  const t = appTexts(language);
  const texts = SENTENCES.flatMap((key) => [1, 2].map((count) => t(key, { ...GAPS, count })));
  // A word alone may be the user's own, too.
  return texts.flatMap((text) => text.split(GAP)).filter((part) => part.trim().length > 4);
});
const WORDS = new RegExp(
  [...new Set(PARTS)]
    .sort((one, other) => other.length - one.length)
    .map((part) => asPattern(part.trim()))
    .join('|'),
  'gu',
);

/** "I just finished “Taxes”. My insights and reflections: never again" has "Taxes" and "never again" of the user's. */
export const withoutAppsWords = (text: string): string => text.replace(WORDS, ' ');
