import type { Service } from '../../../core/area';
import { wallText } from '../../../core/wallClock';
import type { Ability, Answer, Said } from '../assistantTypes';
import { sayAgain } from '../understanding/saidAgain';
import { wishSpeltOut } from '../understanding/spellOut';
import { hearTaskCommand } from '../understanding/taskCommands';
import { askedBy, isTakingBack } from './areaMemory';
import { tryOut } from './tryOut';

/** What somebody said until something was done: a wish, and perhaps the answers to what was asked back. */
interface Wish {
  texts: string[];
  /** The message before it. */
  after: string;
  /** When it was said. */
  at: number;
  /** What it was before it was corrected. */
  was?: Wish;
}

/** What was only said in passing, and what the question about it would note of it. */
type Offered = Pick<Said, 'text' | 'now'> & { values?: object };

const UNDO = { text: 'undo', written: 'undo', whole: 'undo' };
/** Nobody is asked more often for one thing. */
const MOST_TEXTS = 4;

/**
 * Understands a correction of what was just done, or an addition to it: "sorry, 3", "not milk, oat milk", "and eggs". It
 * is the same sentence said again with another part in it, after what was done has been taken back. So each ability that
 * says by `undo` how that goes can be corrected, and knows nothing of it.
 */
export function corrections(service: Service, ability: Ability): Ability {
  const attempt = tryOut(service);

  return (said) => {
    const { before, text } = said;
    const end = before.findIndex(({ isUser }) => isUser);
    // "Sorry, 3" after "Shall I log it: 500 ml?" is another offer.
    const offered = askedBy<Offered>('inPassing', said);
    const other = offered?.values && sayAgain(offered.text, text, namesIn(offered.values), said);
    if (offered && other) {
      const { sentence } = other;
      const again = { text: sentence, written: sentence, whole: sentence, now: offered.now };
      return ability({ ...said, ...again, before: before.slice(end + 1) });
    }
    const done = before.slice(0, Math.max(end, 0));
    if (!done.length || done.some(({ metadata }) => !metadata.undo || metadata.question)) return null;
    const wish = wishOf(said, end);
    /** Does this in place of what was done, or beside it. */
    const doInstead = (next: Wish, isMore = false, isMeant = (_: Answer) => true): Answer | null => {
      const answer = attempt(said, (trying) => {
        const isBack = isMore || done.every((one) => takesBack(one, trying));
        const answer = isBack && sayAll(next, trying);
        return answer && isMeant(answer) ? answer : null;
      });
      const instead = isMore ? [] : done.map(({ id }) => id);
      return answer && { ...answer, metadata: { ...answer.metadata, wish: next, instead } };
    };
    if (isTakingBack(said)) {
      const isUndo = hearTaskCommand(text, said.language)?.command === 'undo';
      return (isUndo && wish.was && doInstead(wish.was)) || ability({ ...said, ...UNDO });
    }
    const names = [...new Set(done.flatMap(({ metadata }) => namesIn(metadata)))];
    // What was said last counts: of "dentist tomorrow" and "at 9" it is the 9.
    for (const [at, sentence] of [...wish.texts.entries()].reverse()) {
      const again = sayAgain(sentence, text, names, said);
      if (!again) continue;
      const texts = wish.texts.map((one, place) => (place === at ? again.sentence : one));
      const next = { ...wish, texts, was: again.isMore ? undefined : wish };
      const answer = doInstead(next, again.isMore, (answer) => {
        const isSame = again.isMore || again.isRenamed || isAbout(names, answer, text);
        return isSame && !isAlike(done, answer);
      });
      if (answer) return answer;
    }
    return null;
  };

  function takesBack({ id }: Said['before'][number], said: Said): boolean {
    const answer = ability({ ...said, ...UNDO });
    said.before = [{ id: '', isUser: false, text: '', metadata: answer?.metadata ?? {} }, ...said.before];
    return answer?.metadata?.undoneMessageId === id;
  }

  /** Answers it as if it had been said so; null when nothing is done then. */
  function sayAll({ texts, after, at }: Wish, said: Said): Answer | null {
    // "Tomorrow" is that of the day on which it was said.
    const [today, then] = [said.now, at].map((time) => wallText(time, said.zone).slice(0, 10));
    const now = today === then ? said.now : at;
    const start = said.before.findIndex(({ id }) => id === after);
    let before = start < 0 ? [] : said.before.slice(start);
    let answer: Answer | null = null;
    for (const written of texts) {
      const text = wishSpeltOut(written, said.language);
      answer = ability({ ...said, now, text, written, whole: written, before });
      if (!answer) return null;
      const { metadata = {} } = answer;
      const user = { id: '', isUser: true, text: written, metadata: {} };
      before = [{ id: '', isUser: false, text: answer.text, metadata }, user, ...before];
    }
    const isDone = answer?.tools?.some(({ kind }) => kind === 'write') && !answer.metadata?.question;
    return isDone ? answer : null;
  }
}

function wishOf({ before, now }: Said, end: number): Wish {
  const known = before[0]?.metadata.wish as Wish | undefined;
  if (known) return known;
  let first = end;
  const texts = [before[end]?.text ?? ''];
  // "Shall I …?" "Yes, please"
  while (before[first + 1]?.metadata.question && texts.length < MOST_TEXTS) {
    const next = before.findIndex(({ isUser }, at) => at > first && isUser);
    if (next < 0) break;
    first = next;
    texts.unshift(before[first]?.text ?? '');
  }
  return { texts, after: before[first + 1]?.id ?? '', at: before[first]?.at ?? now };
}

/** What an answer's cards call the things that something was done with. */
function namesIn(metadata: object): string[] {
  return Object.entries(metadata).flatMap(([field, value]) => {
    if (/^(?:undo|process|wish|question|action\w*)$/.test(field)) return [];
    if (typeof value === 'string') return /(?:title|name|words)$/i.test(field) ? value : [];
    return value && typeof value === 'object' ? namesIn(value) : [];
  });
}

/** Whether nothing came of the correction: "not today" is no part of a timer that runs, which would begin anew. */
function isAlike(done: Said['before'], answer: Answer): boolean {
  const plain = (all: Pick<Answer, 'text' | 'metadata'>[]) =>
    JSON.stringify(
      all.map(({ text, metadata }) => ({ text, metadata })),
      (key, value) => (ONLY_ONCE.test(key) ? undefined : value),
    );
  return plain([...done].reverse()) === plain([...(answer.earlier ?? []), answer]);
}

const ONLY_ONCE = /^(?:undo|process|wish|instead|actionType|created|updated|clientUpdated)|id$/i;

/** Whether it was done with the same things, but for what was said now. */
function isAbout(names: string[], answer: Answer, text: string): boolean {
  const now = text.toLowerCase().split(/\s+/);
  const plain = (all: string[]) => {
    const words = all.map((name) =>
      name
        .toLowerCase()
        .split(/\s+/)
        .filter((word) => !/\d/.test(word) && !now.includes(word)),
    );
    return [...new Set(words.map((one) => one.join(' ')))].sort().join();
  };
  const all = [...(answer.earlier ?? []), answer];
  return plain(names) === plain(all.flatMap(({ metadata = {} }) => namesIn(metadata)));
}
