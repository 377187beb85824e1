/** Fills a text's `{names}`. Brackets in what people wrote would read as marks of the app. */
export const say = (text: string, values: Record<string, string | number> = {}): string =>
  text.replace(/\{(\w+)\}/g, (_all, name: string) =>
    String(values[name] ?? '')
      .replaceAll('[', '(')
      .replaceAll(']', ')'),
  );

/** Goes through the variants, so that two answers in a row differ. */
export const pick = (variants: string[], turn: number): string => variants[turn % variants.length] ?? '';

/** Buttons under a reply; a press sends the value. */
export const quickReplies = (replies: { label: string; value?: string }[]): string =>
  [
    '\n[quick-replies]',
    ...replies.map(({ label, value = label }) => `${plain(label)}|${plain(value)}`),
    '[/quick-replies]',
  ].join('\n');

const plain = (text: string) => text.replace(/[|\n[\]]/g, ' ').trim();
