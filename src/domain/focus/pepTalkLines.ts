/** A pep talk as the sentences that are shown one after the other, without its Markdown marks. */
export function splitPepTalk(text: string): string[] {
  const plain = text
    .replace(/\*\*|__|`/g, '')
    .replace(/^#+\s*/gm, '')
    .replace(/^\s*[-*]\s+/gm, '')
    .trim();
  return plain
    .split(/[\r\n]+/)
    .flatMap((paragraph) => paragraph.match(SENTENCE) ?? [paragraph])
    .map((line) => line.trim())
    .filter(Boolean);
}

/** Words, their end, and what closes behind it. */
const SENTENCE = /[^。！？!?.]+[。！？!?.]*["」』”’）)]*/g;

/** How long a line needs to be read, in milliseconds. */
export const lineDurationMs = (line: string): number => Math.max(1800, 230 * line.length + 400);
