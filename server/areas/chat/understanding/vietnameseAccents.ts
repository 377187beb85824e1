import { remembered } from '../../../core/remembered';
import { knownWords } from './languageOf';
import { bare } from './withoutAccents';

/** Fewer may be English, or a name. */
const LEAST_WORDS = 3;

/** "Nhac toi" and "toi muon", but "toi nay" is tonight. */
const PLAIN_I =
  /(?<=\b(?:nhac|cho|cua|giup) )toi\b(?! nay)|^toi\b(?! (?:(?:nay|qua|mai|ngay|hom|thu|chu nhat|cn|cuoi|luc)\b|t?\d))/gi;

/** Many write without accents in a chat: then each word is the one that the examples have most of all that it may be. */
export function withVietnameseAccents(text: string): string {
  const words = text.match(/[a-z]+/gi) ?? [];
  if (words.length < LEAST_WORDS || /[^\p{ASCII}]/u.test(text)) return text;
  const spelt = words.filter((word) => accented().has(word.toLowerCase()));
  if (spelt.length * 4 < words.length * 3) return text;
  return text
    .replace(PLAIN_I, 'tôi')
    .replace(/(?<!\p{L})[a-z]+(?!\p{L})/giu, (word) => accented().get(word.toLowerCase()) ?? word);
}

const accented = remembered(1, () => {
  // The name of a game, seen once or twice, makes no English sentence Vietnamese.
  const own = [...knownWords('vi')].filter(([word, times]) => times > 2 || bare(word) !== word);
  const rising = own.sort(([, one], [, other]) => one - other);
  return new Map(rising.map(([word]) => [bare(word), word]));
});
