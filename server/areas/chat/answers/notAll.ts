import type { Answer } from '../assistantTypes';
import type { ChatLanguage } from '../understanding/languageOf';
import { TASK_TEXTS } from './taskTexts';

/** Says that a part of the message was left out, so that nobody relies on it. */
export function notAll(answer: Answer, language: ChatLanguage): Answer {
  const { notAll } = TASK_TEXTS[language];
  return answer.text.includes(notAll) ? answer : { ...answer, text: `${answer.text}\n\n${notAll}` };
}
