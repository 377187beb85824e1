import type { ChatLanguage } from './languageOf';

const QUOTES = /^[\s"'“”„«»‘’「」『』《》:：,，]+|[\s"'“”„«»‘’「」『』《》,，:：]+$/g;

/** Turns what stood in a sentence into what stands on a list: "daran, Mama anzurufen" is "Mama anrufen". */
export function matterOf(words: string, language: ChatLanguage): string {
  const plain = words.replace(QUOTES, '');
  return (CHANGES[language]?.(plain) ?? plain).replace(QUOTES, '');
}

const CHANGES: Partial<Record<ChatLanguage, (words: string) => string>> = {
  en: (words) =>
    words
      .replace(/^(?:an?|to|about|that i(?: have to| need to| should)?)\s+/i, '')
      .replace(/^(?:(?:really|finally|just|probably|still|also)\s+)+|,?\s+(?:too|as well|also)$/gi, ''),
  de: (words) =>
    words
      .replace(/^(?:(?:auch|wirklich|endlich|eigentlich|mal|noch|unbedingt)\s+)+/i, '')
      .replace(/^eine?[nmrs]?\s+/i, '')
      .replace(/^(?:daran|dran),?\s+(?:dass ich\s+)?/i, '')
      .replace(/^an\s+(?:(?:den|die|das)\s+)?/i, '')
      .replace(
        /(?<!\p{L})(an|auf|ab|ein|aus|mit|vor|zurück|weg|los|um|nach|hin|her|fertig)zu(\p{L}+n)(?!\p{L})/giu,
        '$1$2',
      )
      .replace(/\szu (\p{Ll}+n)$/u, ' $1'),
  ja: (words) => words.replace(/(?:が(?:ある|あります)|です|だ)$/, '').replace(/(?:を|は|に|が|の|と)$/, ''),
  zh: (words) => words.replace(/^(?:去|要)(?=.{2})/, ''),
};

const BASES: Record<string, string> = {
  わ: 'う',
  か: 'く',
  が: 'ぐ',
  さ: 'す',
  た: 'つ',
  ば: 'ぶ',
  ま: 'む',
  ら: 'る',
};

/** "パンを買わ(なきゃ)" is the verb's stem; lists hold its plain form. */
export const plainVerb = (words: string): string => {
  const last = words.at(-1) ?? '';
  if (last === 'し') return `${words.slice(0, -1)}する`;
  if (BASES[last]) return words.slice(0, -1) + BASES[last];
  return /[えけせてねべめれげぜでぺきぎしじちにびみりい]/.test(last) ? `${words}る` : words;
};

/** Lists begin with a capital. */
export const asTitle = (words: string): string => words.replace(/^\p{Ll}/u, (letter) => letter.toUpperCase());
