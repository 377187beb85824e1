/** Calendars on the web keep notes as HTML, which the app would show with all its tags. */
export function plainNotes(notes: string | null | undefined): string {
  const text = notes?.trim() ?? '';
  if (!/[<&]/.test(text)) return text;
  return text
    .replace(LINK, (_, address: string, words: string) =>
      words.includes(address) || !/^https?:/i.test(address) ? words : `${words} (${address})`,
    )
    .replace(/<li\b[^<>]*>/gi, '• ')
    .replace(LINE_END, '\n')
    .replace(OTHER_TAG, '')
    .replace(/&(#?\w+);/g, (entity, name: string) => CHARACTERS[name] ?? entity)
    .replace(/ +$/gm, '')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}

const LINK = /<a\s[^<>]*?href="([^"<>]*)"[^<>]*>(.*?)<\/a>/gis;
const LINE_END = /<br\s*\/?>|<\/(?:p|div|li|h[1-6]|tr)>/gi;
/** Only what calendars write: "<name>" is the user's own text. */
const OTHER_TAG =
  /<\/?(?:a|b|i|u|s|p|em|strong|span|font|div|ul|ol|h[1-6]|table|tbody|tr|td|html-blob)(?:\s[^<>]*)?>/gi;
const CHARACTERS: Record<string, string> = {
  nbsp: ' ',
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  '#39': "'",
};
