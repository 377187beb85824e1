import { MODE_TEXTS } from '../answers/modeTexts';
import { fresh, say } from '../answers/say';
import type { Answer, Said } from '../assistantTypes';

/** Praises a focus session that has just ended. */
export function praise({ request, language }: Said): Answer | null {
  const session = request.focusCompletionContext;
  if (!session) return null;
  const texts = MODE_TEXTS[language];
  const title = session.taskTitle ?? session.habitTitle ?? '';
  const minutes = Math.max(1, Math.round(session.focusDurationSeconds / 60));
  return { text: say(title ? texts.focused : texts.focusedFreely, { title, minutes }), reaction: '💪' };
}

/** Keeps ideas coming while the chat is in its mode for them. */
export function brainstorm(said: Said): Answer | null {
  const { request, language } = said;
  if (request.chatMode !== 'brainstorm') return null;
  const texts = MODE_TEXTS[language];
  const text = request.isModeEntry ? texts.brainstorm : fresh(texts.ideas, said);
  return { text, metadata: { chatMode: 'brainstorm' } };
}
