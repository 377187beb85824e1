import type { ChatLanguage } from './languageOf';
import { type Marked, NUMBER, PAUSE, partAround, TIMES, type Use, type Word } from './sentence';
import { signsOf, timesIn } from './time/composeTime';

/** A word of which nobody knows yet what it is for. */
type Named = Omit<Marked, 'use'>;

/** A number may be an hour. */
const HOUR = /^(?:\d|1\d|2[0-4])(?:[.:][0-5]\d)?$/;

export const isTime = ({ word, said }: Word): boolean =>
  word === TIMES.when || word === TIMES.often || (word === NUMBER && HOUR.test(said));

/** By what it is known what a time is for: what stands around it, and where the names are. */
export function signsOfTime(words: Named[], at: number, last: Use | undefined, language: ChatLanguage) {
  const [ahead, behind] = [words.slice(0, at), words.slice(at + 1)];
  const wordAt = (step: number) => words[at + step]?.word ?? '^';
  const { word = '', said = '' } = words[at] ?? {};
  const kind = word === NUMBER ? 'n' : signsOf(timesIn(said, language)).replace(/[ za>]/g, '');
  const isPause = (one: Word) => PAUSE.test(one.word);
  const isNamed = ({ name }: Named) => name >= 0;
  const count = (some: Named[]) => Math.min(3, new Set(some.filter(isNamed).map(({ name }) => name)).size);
  /** How far away the next name is, and whether a pause stands between. */
  const wayTo = (side: Named[]) => {
    const next = side.findIndex(isNamed);
    return next < 0 ? '' : `${Math.min(3, next)}${side.slice(0, next).some(isPause) ? ',' : ''}`;
  };
  const [before, after] = [wayTo([...ahead].reverse()), wayTo(behind)];
  const names = `${count(words)} ${Math.min(2, count(ahead))}`;
  const times = [ahead, behind].map((side) => Math.min(2, side.filter(isTime).length)).join();
  const [start, end] = partAround(words, at);
  const part = [words.slice(start, at), words.slice(at + 1, end)];
  return [
    ...['', word, `k${kind}`, `b${before}`, `a${after}`],
    ...[`ab${before} ${after}`, `c${count(words)}`, `n${names}`],
    ...[`t${times}`, `tn${times} ${names}`, `kc${kind} ${count(words)}`],
    ...[`l${last}`, `lb${last} ${before}`, `la${last} ${after}`, `lk${last} ${kind}`],
    ...[-4, -3, -2, -1, 1, 2, 3, 4].map((step) => `${step} ${wordAt(step)}`),
    ...[`${wordAt(-2)} ${wordAt(-1)}<`, `>${wordAt(1)} ${wordAt(2)}`, `${wordAt(-1)}_${wordAt(1)}`],
    ...new Set(part.flatMap((side, place) => side.flatMap(({ word }) => [`p${word}`, `p${place}${word}`]))),
    ...new Set(words.map((one) => `w${one.word}`)),
    `f${words[0]?.word}`,
  ];
}
