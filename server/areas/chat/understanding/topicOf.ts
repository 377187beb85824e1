import { remembered } from '../../../core/remembered';
import type { Topic } from '../answers/smallTalk/smallTalk';
import type { ChatLanguage } from './languageOf';
import { meaningsOf, moodOf } from './meaningOf';
import { EAST, FOR_LIST, MOST_WORDS, WORDS } from './topicWords';
import { partsOfPhrase } from './withoutAccents';
import { anyOf } from './words';

/** Whatever somebody wants to know. */
const QUESTION = anyOf('question');

const asWords = (words: string) => new RegExp(`(?<!\\p{L})(?:${words})(?!\\p{L}|'t(?!\\p{L}))`, 'u');
const PHRASES = [...EAST, ...WORDS.map(([topic, words]) => [topic, asWords(words)] as const)];

export const topicOf = remembered(100, (text): Topic | null => {
  const plain = text.replaceAll('’', "'");
  const topic =
    topicIn(plain) ??
    // "Holaa"
    topicIn(plain.replace(/(\p{L})\1+(?!\p{L})/gu, '$1')) ??
    (QUESTION.test(plain) ? 'wondering' : null);
  return (topic === 'wondering' || topic === 'aboutYou') && FOR_LIST.test(plain) ? 'question' : topic;
});

function topicIn(plain: string): Topic | null {
  const words = /\p{Script=Latin}/u.test(plain) ? plain.split(/\s+/).length : plain.length / 2;
  const isFound = ([topic, phrase]: (typeof PHRASES)[number]) =>
    words <= (MOST_WORDS[topic] ?? Infinity) && partsOfPhrase(phrase, plain);
  return PHRASES.find(isFound)?.[0] ?? null;
}

/** What somebody talks about, or how they feel. */
export const subjectIn = (text: string, language: ChatLanguage): Topic | null =>
  topicOf(text) ?? moodOf(text, language, 0.75);

/** What somebody talks about, when there is nothing but talk in it: "Thanks so much!", "I'm tired". */
export function onlyTopicOf(text: string, language: ChatLanguage): Topic | null {
  const topic = subjectIn(text, language);
  return topic && !WORK.includes(topic) && !meaningsOf(text, language).length ? topic : null;
}

/** These words may as well be about a thing to do: "write a letter". */
const WORK: Topic[] = ['write', 'dream', 'story', 'poem', 'game', 'tip', 'weather', 'question', 'aboutYou'];
