import { vi } from './examples/vi';
import { bare } from './withoutAccents';

/** Fewer may be English, or a name. */
const LEAST_WORDS = 3;

/** Many write without accents in a chat: then each word is the one that the examples have most of all that it may be. */
export function withVietnameseAccents(text: string): string {
  const words = text.match(/[a-z]+/gi) ?? [];
  if (words.length < LEAST_WORDS || /[^\p{ASCII}]/u.test(text)) return text;
  known ??= knownWords();
  const spelt = words.filter((word) => known?.has(word.toLowerCase()));
  if (spelt.length * 4 < words.length * 3) return text;
  return text
    .replace(I, 'tôi')
    .replace(/(?<!\p{L})[a-z]+(?!\p{L})/giu, (word) => known?.get(word.toLowerCase()) ?? word);
}

/** "Nhac toi" and "toi muon", but "toi nay" is tonight. */
const I =
  /(?<=\b(?:nhac|cho|cua|giup) )toi\b(?! nay)|^toi\b(?! (?:(?:nay|qua|mai|ngay|hom|thu|chu nhat|cn|cuoi|luc)\b|t?\d))/gi;

let known: Map<string, string> | undefined;

function knownWords(): Map<string, string> {
  const counts = new Map<string, number>();
  for (const [word] of Object.values(vi)
    .join(' ')
    .matchAll(/\p{L}+/gu))
    counts.set(word, (counts.get(word) ?? 0) + 1);
  const rising = [...counts].sort(([, one], [, other]) => one - other);
  return new Map(rising.map(([word]) => [bare(word), word]));
}
