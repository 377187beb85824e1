import type english from './locales/en';

type English = typeof english;

interface PluralEntry {
  one: string;
  other: string;
}

/** The paths of all entries of one kind, as `tasks.priority.HIGH`. */
type PathsTo<Kind, Table> = {
  [K in keyof Table & string]: Table[K] extends Kind
    ? K
    : Table[K] extends string | readonly string[] | PluralEntry
      ? never
      : `${K}.${PathsTo<Kind, Table[K]>}`;
}[keyof Table & string];

type SectionPaths<Table> = {
  [K in keyof Table & string]: Table[K] extends string | readonly string[] | PluralEntry
    ? never
    : K | `${K}.${SectionPaths<Table[K]>}`;
}[keyof Table & string];

/** The key of a text: what a table of labels holds and `t` turns into words. */
export type MessageKey = PathsTo<string, English>;

/** The key of a text with a form for one and a form for many; `t` asks for the `count` with it. */
export type PluralKey = PathsTo<PluralEntry, English>;

/** The key of a list of texts, such as the names of the weekdays. */
export type ListKey = PathsTo<readonly string[], English>;

/** What `dynamicKey` takes: a part of the table that holds further keys. */
type SectionKey = SectionPaths<English>;

/**
 * The key for a value that only the running app knows: `t(dynamicKey('fridge.units', item.unit))`.
 * Give `defaultValue` with it when the value may have no text. When the value has a union type, a plain
 * template is better, for the type check then sees every key: t(`tasks.status.${task.status}`).
 */
export function dynamicKey(section: SectionKey, ...path: (string | number)[]): MessageKey {
  return [section, ...path].join('.') as MessageKey;
}
