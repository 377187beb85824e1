/**
 * A pep talk as the sentences that are shown one after the other, without its Markdown marks. The task's title stays
 * whole, whatever stands in it.
 */
export function splitPepTalk(text: string, taskTitle = ''): string[] {
  const title = withoutMarks(taskTitle).replace(/[。！？!?.]+$/, '');
  return withoutMarks(text)
    .replaceAll(
      title,
      title.replace(/[。！？!?.]/g, (end) => HIDDEN[ENDS.indexOf(end)] ?? end),
    )
    .split(/[\r\n]+/)
    .flatMap((paragraph) => paragraph.match(SENTENCE) ?? [paragraph])
    .map((line) =>
      line.trim().replace(/[\ue000-\ue005]/g, (hidden) => ENDS[HIDDEN.indexOf(hidden)] ?? hidden),
    )
    .filter(Boolean);
}

const withoutMarks = (text: string) =>
  text
    .replace(/\*\*|__|`/g, '')
    .replace(/^#+\s*/gm, '')
    .replace(/^\s*[-*]\s+/gm, '')
    .trim();

const ENDS = '。！？!?.';
/** Signs that no text has, in place of those that end no sentence. */
const HIDDEN = '\ue000\ue001\ue002\ue003\ue004\ue005';

/** Words, their end, and what closes behind it. */
const SENTENCE = /[^。！？!?.]+[。！？!?.]*["」』”’）)]*/g;

/** How long a line needs to be read, in milliseconds. */
export const lineDurationMs = (line: string): number => Math.max(1800, 230 * line.length + 400);
