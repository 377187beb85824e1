import { isCommonWord } from './understanding/commonWords';
import { isFillerWord } from './understanding/fillerWords';

const words = new Intl.Segmenter(undefined, { granularity: 'word' });

/** A quarter of a second of reading; the texts share it, so that each has its say. */
const MOST_SIGNS = 250_000;

/** What somebody writes about, the most frequent first. */
export function keywordsOf(texts: string[]): { keyword: string; count: number }[] {
  const counts = new Map<string, number>();
  for (const text of texts) {
    const segments = [...words.segment(text.slice(0, MOST_SIGNS / texts.length).toLowerCase())];
    const said = new Set(segments.map(({ segment }) => segment));
    for (const word of said) if (saysSomething(word)) counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  return [...counts]
    .map(([keyword, count]) => ({ keyword, count }))
    .sort((a, b) => b.count - a.count || (a.keyword < b.keyword ? -1 : 1));
}

/** Words of two Chinese signs are whole words; of Latin letters hardly any shorter than four is a subject. */
const SUBJECT = /^(?:[\p{Script=Han}\p{Script=Katakana}\p{Script=Hangul}ー]{2,}|\p{L}{4,})$/u;

const saysSomething = (word: string) => SUBJECT.test(word) && !isCommonWord(word) && !isFillerWord(word);
