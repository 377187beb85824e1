import { fresh, quickReplies, say } from '../answers/say';
import { SMALL_TALK } from '../answers/smallTalk';
import { nowText } from '../answers/timeTexts';
import type { Answer, Said } from '../assistantTypes';
import { type Topic, topicOf } from '../understanding/topicOf';

const REACTIONS: Partial<Record<Topic, string>> = { proud: '🎉', love: '❤️', joke: '😄' };

/** Somebody in danger needs people, before anything else that their words may mean. */
export const crisis = ({ text, language }: Said): Answer | null =>
  topicOf(text) === 'crisis' ? { text: SMALL_TALK[language].crisis[0] ?? '' } : null;

/** Answers whatever nothing else does. */
export function smallTalk(said: Said): Answer {
  const { language, before, request } = said;
  const topic = subjectOf(said);
  if (topic === 'now') return { text: nowText(said) };
  const texts = SMALL_TALK[language];
  const nickname = request.userContext?.nickname;
  const reply = fresh((topic && texts[topic]) || texts.listening, before);
  const buttons = texts.buttons.filter((label) => topicOf(label) !== topic).map((label) => ({ label }));
  const isOpening = topic === 'greeting' || topic === 'abilities';
  return {
    text: say(reply, { name: nickname ? ` ${nickname}` : '' }) + (isOpening ? quickReplies(buttons) : ''),
    ...(topic && REACTIONS[topic] && { reaction: REACTIONS[topic] }),
    metadata: {
      ...(topic && { topic }),
      ...(topic === 'overwhelmed' && { question: { command: 'unload' } }),
    },
  };
}

function subjectOf({ text, hasPictures, before }: Said): Topic | null {
  // The app sends a camera where there are no words.
  if (hasPictures && /^(?:📷)?$/u.test(text)) return 'picture';
  return ANOTHER.test(text) ? ((before[0]?.metadata.topic as Topic | undefined) ?? null) : topicOf(text);
}

const ANOTHER =
  /^(?:another(?: one)?|one more|more|again|noch (?:ein(?:e|en|er|s)?|mal)|もう(?:一つ|ひとつ|一回)|再来一个|再來一個|再讲一个|再講一個|encore(?: une?)?|otro|ancora)[\s.!。！]*$/i;
