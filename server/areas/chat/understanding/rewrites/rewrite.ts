/**
 * What is said, how it is put plainly, and at least one sentence that needs it. A pattern that looks back at all that stands
 * before says first what it looks for, or that is read at each sign.
 */
export type Rewrite = [said: RegExp, plain: string, sentence: string, ...others: string[]];

/** A greeting is no part of the wish behind it, nor does "Guten Morgen" tell its day. */
export const GREETED =
  /^(?:(?:guten (?:morgen|tag|abend)|morgen(?=[.!])|grüß gott|moin|servus|hallo|bonjour|bonsoir|buen[oa]s (?:días|tardes)|hola|buon ?giorno|buona ?sera|salve|ciao|xin chào|chào bạn|dạ)(?: *[,.!]+ *|(?<=^dạ) )(?=.{12})|(?:こんにちは|こんばんは|おはよう(?:ございます)?|안녕(?:하세요)?|[你您]好[啊呀]?)[、，。！,.!\s]+(?=.{6}))/iu;

/** A sentence's order, after a pause or a little word. */
export const order = (source: string) =>
  new RegExp(
    `(?<=(?:^|[,.;:!?¿¡\\n])\\s*|(?<!\\p{L})(?:bitte|und|dann|et|puis|y|e|poi) )(?:${source})`,
    'giu',
  );

/** "Could you …?" as the order that it is, up to its question mark. */
export const request = (source: string) => new RegExp(`(?<!\\p{L})(?:${source})([^?\\n]*)\\?*`, 'giu');

/** What a new list holds: each thing on its own line, as lists are written. */
export const listWith = (
  start: string,
  and: string,
  articles: string,
  plain: string,
  sentence: string,
): Rewrite[] => [
  [
    new RegExp(`^(?:${start}) (?:(?:${articles}) ?)?(?=[^\\n]+?(?:,| ${and}) )`, 'iu'),
    `${plain}:\n`,
    sentence,
  ],
  [new RegExp(`(?<=^${plain}:\\n.*)(?:,? ${and} |, )(?:(?:${articles}) ?)?`, 'gisu'), '\n', sentence],
];
