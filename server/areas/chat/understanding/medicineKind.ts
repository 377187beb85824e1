/**
 * What stands on a packet behind the name for how long a medicine works, in whatever language: "XR" and "IR" are two medicines.
 * In small letters some of these are other words: "la", "er", "sr".
 */
const KIND =
  /[Xx][RrLl]|[Ii][Rr]|[Ll][Pp]|ER|SR|LA|CR|CD|DR|MR|PR|RP|RM|[Rr]etard|RETARD|[Dd]epot|DEPOT|徐放(?:錠|カプセル)?|[缓緩][释釋](?:片|[胶膠]囊)?|서방(?:정|캡슐)?/u;
const BEHIND = new RegExp(`^[\\s-]?(?:${KIND.source})(?!\\p{Script=Latin})`, 'u');
const LAST = new RegExp(`(?<!\\p{Script=Latin})(?:${KIND.source})$`, 'u');
const ONLY = new RegExp(`^(?:${KIND.source})$`, 'u');
const ALONE = new RegExp(`(?<!\\p{Script=Latin})(?:${KIND.source})(?!\\p{Script=Latin})`, 'gu');

/** "Adderall" with the "XR" that stands behind it. */
export const withKind = (name: string, text: string): string => withNext(name, text, BEHIND);

/** "Omega 3", "vitamin B 12" */
export const withNumber = (name: string, text: string): string =>
  NUMBERED.test(name) ? withNext(name, text, NUMBER_BEHIND) : name;

function withNext(name: string, text: string, next: RegExp): string {
  const at = name ? text.indexOf(name) : -1;
  return name + (at < 0 ? '' : (next.exec(text.slice(at + name.length))?.[0] ?? ''));
}

const NUMBERED = /(?<!\p{L})(?:om[eé]ga|b|q)$/iu;
const NUMBER_BEHIND = /^[\s-]?\d{1,2}(?![\d.,:]| ?(?:m|µ)?g(?!\p{L}))/u;

/** "The adderall" is the "Adderall XR", where that isn't said. */
export const withoutKind = (name: string, text: string): string =>
  text.toLowerCase().includes(name.toLowerCase()) ? name : name.replace(LAST, '').trim();

/** "Adderall" and "Adderall XR" are two medicines. */
export function isOtherKind(one: string, other: string): boolean {
  const [[name, plain], [otherName, otherPlain]] = [one, other].map((all) =>
    [all, withoutKind(all, '')].map((words) => words.toLowerCase()),
  ) as [string[], string[]];
  return name !== otherName && plain === otherPlain;
}

/** Whether a text names a medicine in another kind: "ritalin XR" is no "Ritalin". */
export function namesOtherKind(name: string, text: string): boolean {
  const at = text.toLowerCase().indexOf(name.toLowerCase());
  return at >= 0 && BEHIND.test(text.slice(at + name.length));
}

/** Whether it is no name of its own. */
export const isKind = (name: string): boolean => ONLY.test(name);

/** "The IR": those of that kind, unless all of them are. */
export function ofKind<T extends { title: string }>(text: string, all: T[]): T[] {
  const said = [...text.matchAll(ALONE)].map(([kind]) => kind.toLowerCase());
  return all.filter(({ title }) => said.includes(`${LAST.exec(title)}`.toLowerCase()));
}

/** "(Adderall XR 20 mg at 8, and then) a 10 mg regular one", which is told with the first one's name, is of no such kind. */
export const inPlainKind = (text: string): string => text.replace(PLAIN_BEHIND, '$1');
const PLAIN_BEHIND = new RegExp(
  `(?<!\\p{Script=Latin})(?:${KIND.source})(?!\\p{Script=Latin})(.*?)(?<!\\p{L})(?:regular|normale?[nrs]?|immediate[- ]release|unretardierte?[nrs]?|ordinaire|thường|普通の?|일반)(?!\\p{Script=Latin})`,
  'u',
);
