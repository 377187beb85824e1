import { LISTENING } from '../answers/listening';
import type { Answer, Said } from '../assistantTypes';

/** Answers whatever nothing else does. */
export function smallTalk({ language, before }: Said): Answer {
  const texts = LISTENING[language];
  const said = before.filter(({ isUser }) => !isUser).length;
  return { text: texts[said % texts.length] ?? '' };
}
