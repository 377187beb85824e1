import { remembered } from '../../../core/remembered';
import type { Topic } from '../answers/smallTalk/smallTalk';
import type { ChatLanguage } from './languageOf';
import { meaningsOf, moodOf } from './meaningOf';
import { partsOfPhrase } from './withoutAccents';
import { anyOf, asWord, asWordStart, EAST, LATIN, wordsFor } from './words';

/** What somebody may talk about: the first that is found counts. The words for each stand by language, as `lossTopic` and so on. */
const TOPICS = [
  'loss',
  // Who is left, ruined or at their end speaks of themselves, whatever was planned a minute ago.
  'allIsLost',
  'company',
  // Who can't stand the traffic or the noise says so of that alone; "I can't go on" is said of oneself.
  'noise',
  'atLimit',
  'birthday',
  'feast',
  'goodNight',
  'howAreYou',
  'write',
  'abilities',
  'alwaysHere',
  'whoAreYou',
  'now',
  'joke',
  'story',
  'poem',
  'game',
  'cheer',
  // Who wants no advice wants to be heard.
  'telling',
  'badNews',
  'goodNews',
  'relieved',
  'glad',
  'wait',
  'complaint',
  'weather',
  'sleepless',
  'badNight',
  'hungry',
  'quarrel',
  'dream',
  'adhd',
  'languages',
  'yourMood',
  'stuck',
  'overwhelmed',
  'distracted',
  'tip',
  'anxious',
  'sad',
  'angry',
  'proud',
  'bored',
  'forgetful',
  'late',
  'love',
  'thanks',
  'bye',
  'greeting',
  'notFine',
  'fine',
  'laugh',
  'no',
  'okay',
  'wondering',
  'aboutYou',
] as const;

/** These words tell of a topic that has others, too, which count earlier or later. */
const SAME_AS: { [name in (typeof TOPICS)[number]]?: Topic } = {
  allIsLost: 'loss',
  company: 'telling',
  noise: 'angry',
  yourMood: 'aboutYou',
  notFine: 'sad',
};

/** In more words than these it is not what the message is about. */
const MOST_WORDS: Partial<Record<Topic, number>> = {
  greeting: 6,
  bye: 4,
  goodNight: 5,
  thanks: 12,
  fine: 3,
  okay: 3,
  no: 2,
  laugh: 8,
  bored: 3,
  feast: 14,
  poem: 8,
  story: 10,
  game: 8,
  love: 8,
  dream: 10,
  forgetful: 8,
  distracted: 10,
  quarrel: 10,
};

/** Where words aren't parted by spaces, any place will do. Signs and Latin letters stand in those texts, too, so they wait. */
const PHRASES = [EAST, LATIN].flatMap((languages) =>
  TOPICS.flatMap((name): [Topic, RegExp][] => {
    const words = wordsFor(`${name}Topic`, languages);
    const phrase = languages === EAST ? words : `(?<!\\p{L})(?:${words})(?!\\p{L}|'t(?!\\p{L}))`;
    return words ? [[SAME_AS[name] ?? (name as Topic), new RegExp(phrase, 'u')]] : [];
  }),
);

const PREGNANT = asWord('pregnant');
const AFRAID = asWordStart('afraidOfIt');
/** Little follows: "I'm pregnant with twins!" */
const ONLY_PREGNANT = new RegExp(
  `(?:${wordsFor('pregnant')})\\p{L}{0,4}(?: \\p{Script=Latin}+){0,2}\\P{L}*?(?:[.!。！\\n]|$)`,
  'u',
);

/** Whatever somebody wants to know. */
const QUESTION = anyOf('question');

/** What is about somebody, or about everything, can't be looked up: "why is it always me". */
const PERSONAL = asWord('personal').source;

/** "My ficus is dying, what do I do?" */
export const WHAT_TO_DO = new RegExp(`(?:${asWord('whatToDo').source})[\\s?!.？！。]*$`, 'iu');

/** What somebody could look up, or do themselves: "when does the post office close", "can you book me a table". */
const FOR_LIST = new RegExp(
  `^(?!.*(?:${PERSONAL})).*(?:${asWord('toLookUp').source})|${WHAT_TO_DO.source}|(?:^(?:\\S+ )?|(?=.*[?？]$)(?<!\\p{L}))(?:${wordsFor('canYou')})(?: \\S+){4}|\\d ?(?:uhr|h|[ap]m|[点點時时])?\\s*[?？]$`,
  'iu',
);

/** More of what was just told: "one more". */
export const ANOTHER = new RegExp(`^(?:${wordsFor('another')})[\\s.!。！]*$`, 'i');

export const topicOf = remembered(100, (text): Topic | null => {
  const plain = text.replaceAll('’', "'");
  const topic =
    topicIn(plain) ??
    // "Holaa"
    topicIn(plain.replace(/(\p{L})\1+(?!\p{L})/gu, '$1')) ??
    (QUESTION.test(plain) || WHAT_TO_DO.test(plain) ? 'wondering' : null);
  return (topic === 'wondering' || topic === 'aboutYou') && FOR_LIST.test(plain) ? 'question' : topic;
});

function topicIn(plain: string): Topic | null {
  const words = /\p{Script=Latin}/u.test(plain) ? plain.split(/\s+/).length : plain.length / 2;
  const isFound = ([topic, phrase]: (typeof PHRASES)[number]) =>
    words <= (MOST_WORDS[topic] ?? Infinity) && partsOfPhrase(phrase, plain);
  // Who fears what others are glad of wants no congratulations, nor does who goes on: it may be what is wrong.
  const isPregnant = !!partsOfPhrase(PREGNANT, plain);
  if (isPregnant && partsOfPhrase(AFRAID, plain)) return 'sad';
  const topic = PHRASES.find(isFound)?.[0] ?? null;
  return topic === 'goodNews' && isPregnant && !partsOfPhrase(ONLY_PREGNANT, plain) ? 'telling' : topic;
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
