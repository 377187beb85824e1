import type { ListKey, MessageKey, PluralKey } from './keys';

/** What a language table holds under a name: a text, a list, a plural pair or a section of further names. */
export type Entry = string | readonly string[] | { readonly [name: string]: Entry };
export type LanguageTable = Record<string, Entry>;

interface TextOptions {
  /** Chooses between the forms of a plural text, and fills {{count}}. */
  count?: number;
  /** Shown when no language has the key; without it that is the key itself. */
  defaultValue?: string;
  /** Another language than the one in force. */
  locale?: string;
  [placeholder: string]: string | number | null | undefined;
}

type OptionsOf<Key> = [Key] extends [PluralKey] ? [TextOptions & { count: number }] : [TextOptions?];

export type Translate = <Key extends MessageKey | PluralKey | ListKey>(
  key: Key,
  ...options: OptionsOf<Key>
) => [Key] extends [ListKey] ? readonly string[] : string;

/** Looks texts up in the language in force, then in its base language, then in English. */
export class Translator {
  readonly translations: Record<string, LanguageTable>;
  private current: string;
  private readonly listeners = new Set<() => void>();
  private readonly spoken = new Map<string, Translate>();
  /** What was found for a key, by language: a text costs one look after its first use. */
  private readonly found = new Map<string, Map<string, Entry>>();

  constructor(
    english: LanguageTable,
    readonly defaultLocale = 'en',
  ) {
    this.translations = { [defaultLocale]: english };
    this.current = defaultLocale;
  }

  get locale(): string {
    return this.current;
  }

  set locale(locale: string) {
    if (locale === this.current) return;
    this.current = locale;
    for (const listener of [...this.listeners]) listener();
  }

  onLocaleChange = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  addTable(locale: string, table: LanguageTable) {
    this.translations[locale] = table;
    this.found.clear();
  }

  t = ((key: string, options?: TextOptions) => this.textOf(key, this.current, options)) as Translate;

  /** `t` for one language, and the same function each time: a screen that depends on it renders when the language changes. */
  translateIn(locale: string): Translate {
    let translate = this.spoken.get(locale);
    if (!translate) {
      translate = ((key: string, options?: TextOptions) => this.textOf(key, locale, options)) as Translate;
      this.spoken.set(locale, translate);
    }
    return translate;
  }

  private textOf(key: string, locale: string, options?: TextOptions): string | readonly string[] {
    const entry = this.entryOf(key, options?.locale ?? locale) ?? options?.defaultValue ?? key;
    if (Array.isArray(entry)) return entry;
    const text =
      typeof entry === 'string'
        ? entry
        : pluralForm(entry as LanguageTable, options?.count, options?.locale ?? locale);
    return text.includes('{{') ? fill(text, options) : text;
  }

  private entryOf(key: string, locale: string): Entry | undefined {
    let known = this.found.get(locale);
    if (!known) {
      known = new Map();
      this.found.set(locale, known);
    }
    const before = known.get(key);
    if (before !== undefined) return before;
    for (const table of [locale, locale.split('-', 1)[0] ?? locale, this.defaultLocale]) {
      const entry = entryAt(this.translations[table], key);
      if (entry !== undefined) {
        known.set(key, entry);
        return entry;
      }
    }
    return undefined;
  }
}

/** A section is no text: only what can be shown counts as found. */
function entryAt(table: LanguageTable | undefined, key: string): Entry | undefined {
  let entry: Entry | undefined = table;
  for (const name of key.split('.')) {
    if (typeof entry !== 'object' || Array.isArray(entry) || !Object.hasOwn(entry, name)) return undefined;
    entry = (entry as LanguageTable)[name];
  }
  return typeof entry === 'object' && !Array.isArray(entry) && !isPlural(entry as LanguageTable)
    ? undefined
    : entry;
}

function isPlural(entry: LanguageTable): boolean {
  return typeof entry.one === 'string' && typeof entry.other === 'string' && Object.keys(entry).length === 2;
}

/** French counts nothing as one: "0 jour". */
function pluralForm(forms: LanguageTable, count: number | undefined, locale: string): string {
  return String(count === 1 || (count === 0 && locale === 'fr') ? forms.one : forms.other);
}

/** A placeholder without its value leaves nothing behind. */
function fill(text: string, options: TextOptions = {}): string {
  return text.replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) => String(options[name] ?? ''));
}
