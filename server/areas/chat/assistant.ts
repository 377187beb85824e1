import { randomUUID } from 'node:crypto';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { celebrate } from '../companion/celebrate';
import { abilities } from './abilities';
import { hasActed } from './abilities/areaMemory';
import { firstOf } from './abilities/firstOf';
import { sinceSeen } from './abilities/lateAnswers';
import { smallTalk } from './abilities/smallTalk';
import { notAll } from './answers/notAll';
import type { Answered, Said } from './assistantTypes';
import type { StoredConversation } from './conversationStore';
import type { MessageStore, StoredMessage } from './messageStore';
import type { TurnInput } from './turnInput';
import type { TurnOutcome } from './turnStore';
import { YES_THEN } from './understanding/answerWords';
import { SAME_DAY } from './understanding/hourWords';
import { type ChatLanguage, languageOf } from './understanding/languageOf';
import { withoutSmiles } from './understanding/plainWords';
import { spellOut } from './understanding/spellOut';
import { withThing } from './understanding/taskCommands';
import { signsOf, timesIn } from './understanding/time/composeTime';

const REMEMBERED = 20;
/**
 * Nobody wraps a wish in more words than these, and the patterns that look for one take long in long texts. The
 * messages of a turn share them, as everybody waits for its end.
 */
const MOST_SIGNS = 2000;

interface Turn extends Pick<Said, 'push' | 'tries'> {
  conversation: StoredConversation;
  input: TurnInput;
  /** What the user wrote, the oldest first. */
  words: StoredMessage[];
  /** Replies to other devices that are still being written, the newest first. */
  underWay: TurnOutcome['replies'];
}

/** Finds an answer to each message of a turn. */
export function assistant(service: Service, messages: MessageStore): (turn: Turn) => Answered[] {
  const answerTo = firstOf(...abilities(service));
  const withSticker = celebrate(service);
  const findPlace = service.db.prepare<[string], Record<'zone' | 'language' | 'ownName', string | null>>(`
    SELECT timezone AS zone, preferred_language AS language, companion_name AS ownName
    FROM profiles WHERE user_id = ?`);

  return ({ push, conversation, input, words, tries, underWay }) => {
    const { userId } = conversation;
    const place = findPlace.get(userId);
    const written = messages
      .latest(conversation.id, REMEMBERED + words.length)
      .filter(({ id }) => !words.some((word) => word.id === id))
      .map(({ id, role, text, metadata, at }) => ({
        id,
        at,
        isUser: role === 'user',
        text: role === 'user' ? withoutSmiles(withSingleBlanks(text).slice(0, MOST_SIGNS)) : text,
        metadata: JSON.parse(metadata),
      }));
    const coming = underWay.map((reply) => ({ ...reply, isUser: false, at: clock.now() }));
    const known = [...coming, ...written];
    const since = sinceSeen(known, input);
    const before = known.slice(since.length);
    const preferred = input.userContext?.preferredLanguage ?? place?.language;
    let language = before.reduceRight<ChatLanguage | undefined>(
      (last, { isUser, text }) => (isUser ? languageOf(text, preferred, last) : last),
      undefined,
    );
    // Thanks, "hm" and what wasn't understood don't change what is spoken of.
    const isAside = (at: number) => /^(?:thanks|okay|unheard)$/.test(`${before[at]?.metadata.topic}`);
    const asides = before.filter((_, at) => isAside(at) || isAside(at - 1));
    const spokenBefore = [...before.filter((one) => !asides.includes(one)), ...asides];
    const isAsked = spokenBefore[0]?.metadata.question !== undefined;
    // "Yes, and bread" answers first.
    const pause = isAsked ? YES_THEN : /(?!)/;
    const texts = words.flatMap((word) =>
      withSingleBlanks(word.text)
        .split(pause)
        .map((whole) => ({ word, whole })),
    );
    const length = texts.reduce((sum, { whole }) => sum + whole.length, 0);
    const most = length > MOST_SIGNS ? MOST_SIGNS / texts.length : MOST_SIGNS;
    const answered = answerAll(texts);
    if (words.length === 1 || isAsked || answered.some(isHeard)) return joinTalk(answered);
    // Some send a sentence in pieces: "remind me", "to call mum", "at 6".
    const word = words.at(-1) as StoredMessage;
    const together = answerAll([{ word, whole: texts.map(({ whole }) => whole).join(' ') }]);
    return joinTalk(together.some(isHeard) ? together : answered);

    function answerAll(texts: { word: StoredMessage; whole: string }[]): Answered[] {
      const answered: Answered[] = [];
      /** What was said in the same turn counts, too. */
      let earlier: Said['before'] = spokenBefore;
      for (const { word, whole } of texts) {
        const all = whole.slice(0, most);
        const plain = withoutSmiles(all);
        language = languageOf(plain, preferred, language);
        const written = withThing(all, plain, language);
        const said: Said = {
          userId,
          // The device that asked did nothing itself, so that it has to hear of it as well.
          push: (event, news) => push(event, Object.assign({ sourceClientId: null }, news)),
          text: onSameDay(spellOut(written, language), language, earlier),
          written,
          whole,
          isAlone: texts.every((one) => one.word === word),
          hasPictures: word.images !== null,
          language,
          ownName: place?.ownName ?? null,
          zone: place?.zone ?? input.userTimezone ?? 'UTC',
          now: clock.now(),
          conversationId: conversation.id,
          messageId: word.id,
          tries,
          request: input,
          before: earlier,
          since,
          doneAt: earlier.find(hasActed)?.at,
        };
        const reply = answerTo(said) ?? smallTalk(said);
        const answer = whole.length > most && reply.action ? notAll(reply, language) : reply;
        earlier = [{ id: word.id, isUser: true, text: written, metadata: {} }, ...earlier];
        for (const one of [...(answer.earlier ?? []), answer]) {
          const told = withSticker(userId, { metadata: {}, ...one });
          const id = `ai-${randomUUID()}`;
          answered.push({ id, word, answer: told });
          earlier = [{ id, isUser: false, metadata: {}, ...told }, ...earlier];
        }
      }
      return answered;
    }
  };
}

/** "The same day at 3": the day stands in the sentence itself, or is that of the task spoken of last. */
function onSameDay(text: string, language: ChatLanguage, before: Said['before']): string {
  const day = before.find(({ metadata }) => metadata.taskDueDate)?.metadata.taskDueDate?.slice(0, 10);
  const isNamed = (at: number) => /[Xw]/.test(signsOf(timesIn(text.slice(0, at), language)));
  return text.replace(SAME_DAY, (words, at: number) => (isNamed(at) ? '' : (day ?? words)));
}

/** Whether something came of it, or somebody is in danger. */
const isHeard = ({ answer: { tools, metadata } }: Answered): boolean =>
  metadata?.topic === 'crisis' || !!tools?.some(({ kind }) => kind === 'write');

const withSingleBlanks = (text: string): string =>
  text
    // Marks that nobody sees come along with what was copied, and would part words.
    .replace(/[\u200b\u200e\u200f\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g, '')
    .replace(/[^\S\n]+/g, ' ')
    .replace(/(?: ?\n ?)+/g, '\n')
    // Nobody says more by a thousand dots than by thirty, and what looks for the end of words takes long in them.
    .replace(/([^\p{L}\p{M}\p{N}]{30})[^\p{L}\p{M}\p{N}]+/gu, '$1 ')
    .trim();

/** Several messages in a row get one reply, but for what was done: each action has a message of its own. */
function joinTalk(answered: Answered[]): Answered[] {
  const joined: Answered[] = [];
  for (const { id, word, answer } of answered) {
    const last = joined.at(-1);
    if (last && last.word !== word && !last.answer.tools && !answer.tools) {
      joined.pop();
      const texts = [last.answer.text.split('\n[quick-replies]')[0], answer.text];
      // Whoever says three words in a row wants to be heard once.
      if (answer.isListening) texts.pop();
      else if (last.answer.isListening) texts.shift();
      joined.push({ id, word, answer: { ...answer, text: texts.join('\n\n') } });
    } else joined.push({ id, word, answer });
  }
  return joined;
}
