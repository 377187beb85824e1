import { MODE_TEXTS } from '../answers/modeTexts';
import { fresh, say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import type { Answer, Said } from '../assistantTypes';
import { WHAT_TO_EAT } from '../understanding/mealWords';
import { plainWords } from '../understanding/plainWords';
import { partsOfPhrase } from '../understanding/withoutAccents';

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

/** Who doesn't know what to eat gets an idea, whatever else they tell of their kitchen. */
export const mealIdea = (said: Said): Answer | null =>
  partsOfPhrase(WHAT_TO_EAT, plainWords(said.text)) && {
    text: fresh(SMALL_TALK[said.language].hungry ?? [], said),
    metadata: { topic: 'hungry' },
  };
