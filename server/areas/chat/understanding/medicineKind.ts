/**
 * What stands on a packet behind the name for how long a medicine works, in whatever language: "XR" and "IR" are two medicines.
 * In small letters some of these are other words: "la", "er", "sr".
 */
const KIND =
  /[Xx][RrLl]|[Ii][Rr]|[Ll][Pp]|ER|SR|LA|CR|CD|DR|MR|PR|RP|RM|[Rr]etard|RETARD|[Dd]epot|DEPOT|徐放(?:錠|カプセル)?|[缓緩][释釋](?:片|[胶膠]囊)?|서방(?:정|캡슐)?/u;
const LAST = new RegExp(`(?<!\\p{Script=Latin})(?:${KIND.source})$`, 'u');
const FIRST = new RegExp(`^ ?(?:${KIND.source})(?!\\p{Script=Latin})`, 'u');
const ONLY = new RegExp(`^(?:${KIND.source})$`, 'u');
const ALONE = new RegExp(`(?<!\\p{Script=Latin})(?:${KIND.source})(?!\\p{Script=Latin})`, 'gu');

/** "The adderall" is the "Adderall XR", where that isn't said. */
export const withoutKind = (name: string, text: string): string =>
  text.toLowerCase().includes(name.toLowerCase()) ? name : name.replace(LAST, '').trim();

/** What may stand between a name and its amount. */
export const OR_KIND = `(?: ?(?:${KIND.source}))?`;

/** "Adderall (XR)", where that stands behind it. */
export function withKind(name: string, text: string): string {
  const at = text.toLowerCase().indexOf(name.toLowerCase());
  const behind = at < 0 ? '' : text.slice(at + name.length);
  const [kind = ''] = FIRST.exec(behind) ?? [];
  return name + kind;
}

/** Whether it is no name of its own. */
export const isKind = (name: string): boolean => ONLY.test(name);

/** "The IR": those of that kind, unless all of them are. */
export function ofKind<T extends { title: string }>(text: string, all: T[]): T[] {
  const said = [...text.matchAll(ALONE)].map(([kind]) => kind.toLowerCase());
  return all.filter(({ title }) => said.includes(`${LAST.exec(title)}`.toLowerCase()));
}
