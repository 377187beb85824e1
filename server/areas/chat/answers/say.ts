import { DAY_MS } from '../../../core/wallClock';
import type { Said } from '../assistantTypes';

/**
 * Fills a text's `{names}`; `{days|day|days}` puts the right word behind the number. Brackets in what people wrote would
 * read as marks of the app.
 */
export const say = (text: string, values: Record<string, string | number> = {}): string =>
  text.replace(/\{(\w+)(?:\|([^|}]*)\|([^}]*))?\}/g, (_all, name: string, one?: string, many?: string) => {
    const value = `${values[name] ?? ''}`.replaceAll('[', '(').replaceAll(']', ')');
    return one === undefined ? value : `${value} ${values[name] === 1 ? one : many}`;
  });

/** Goes through the variants, so that two answers in a row differ. */
export const pick = (variants: string[], turn: number): string => variants[turn % variants.length] ?? '';

type Before = Pick<Said, 'before'>;

/** So far back it is looked for. What was offered is said again after a yes, and then less of the talk is known. */
const LOOKED_AT = 10;

/** What was said the longest time ago, or never, comes first. */
function stalestFirst(variants: string[], said: Before): string[] {
  const before = said.before.slice(0, LOOKED_AT);
  const ageOf = (variant: string) => {
    // What names are put into is known by its longest part without them.
    const [part = ''] = variant.split(/\{[^}]*\}/).sort((a, b) => b.length - a.length);
    const age = before.findIndex(({ text }) => text.includes(part));
    return age === -1 ? before.length : age;
  };
  return [...variants].sort((a, b) => ageOf(b) - ageOf(a));
}

/** One variant after the other. */
export const inTurn = (variants: string[], said: Before): string => pick(stalestFirst(variants, said), 0);

/**
 * The same, but with each further try the next one, and a conversation doesn't always begin with the same: that depends on
 * the words and the day.
 */
export function fresh(variants: string[], said: Before & Pick<Said, 'tries' | 'text' | 'now'>): string {
  const start = (said.text.length + Math.floor(said.now / DAY_MS)) % variants.length;
  return pick(stalestFirst([...variants.slice(start), ...variants.slice(0, start)], said), said.tries - 1);
}

const BUTTONS = '\n[quick-replies]';

/** Buttons under a reply; a press sends the value. */
export function quickReplies(replies: { label: string; value?: string }[]): string {
  const rows = replies.map(({ label, value = label }) => `${plain(label)}|${plain(value)}`);
  return [BUTTONS, ...rows, '[/quick-replies]'].join('\n');
}

/** The same beside those that a text may have. */
export const withButtons = (text: string, replies: { label: string }[]): string => {
  const [told = '', own = END] = text.split(BUTTONS);
  const rows = replies.map(({ label }) => `\n${plain(label)}|${plain(label)}`).join('');
  return `${told}${BUTTONS}${own.replace(END, rows + END)}`;
};
const END = '\n[/quick-replies]';

/** What a reply says above them. */
export const withoutButtons = (text: string): string => text.split(BUTTONS)[0] ?? '';

const plain = (text: string) => text.replace(/[|\n[\]]/g, ' ').trim();
