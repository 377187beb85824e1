import { POLITE_AFTER, POLITE_BEFORE, SMILES } from './answerWords';

const POLITE_BEFORE_IN_EAST =
  'はい、|うん、?|ううん、?|네,? |응,? |[请請](?![求款假客])|麻烦|麻煩|[幫帮]我(?=[買买把删刪]|取消)|(?:能不能|可不可以|可以|能)(?=[在帮幫])|嗯|好的|那|等等(?![\\d一二三四五六七八九十兩两要得去])|对了|對了|じゃあ|あの|ねえ|あっ|そうだ|そういえば|아 |아참|잠깐|그리고|저기|그럼|근데|이제 (?=.{6})';

const POLITENESS = new RegExp(
  `^(?:(?:(?:${POLITE_BEFORE})(?!\\p{L})|${POLITE_BEFORE_IN_EAST})[\\s,，、]*)+(?=\\S)|[\\s,，、]*(?:(?<!\\p{Script=Latin})(?:${POLITE_AFTER}))?[\\s.!?。！？…]*$`,
  'giu',
);

/** What somebody said without the politeness around it, on one line for each of theirs, with straight apostrophes. */
export const plainWords = (text: string): string =>
  text
    .replaceAll('’', "'")
    .replace(/^[¿¡\s]+/, '')
    .replace(/[^\S\n]+/g, ' ')
    .trim()
    .replace(POLITENESS, '');

/** "Delete it lol 😅" is "delete it"; whoever does nothing but laugh says that. */
export function withoutSmiles(text: string): string {
  const words = text.replace(SMILES, '');
  return /[\p{L}\p{N}]/u.test(words) ? words : text;
}
