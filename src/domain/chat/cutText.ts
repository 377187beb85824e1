import { graphemeSegments } from 'unicode-segmenter/grapheme';

/** The beginning of a text, in 16-bit units; a sign at the cut, such as a family of emojis, is left out whole. */
export function cutText(text: string, most: number): string {
  if (text.length <= most) return text;
  // No sign reaches across a space, so that a long text needn't be read from its beginning.
  let end = Math.max(0, text.lastIndexOf(' ', most - 1));
  for (const { segment } of graphemeSegments(text.slice(end, most + LONGEST_SIGN))) {
    if (end + segment.length > most) break;
    end += segment.length;
  }
  return text.slice(0, end);
}

/** Longer than any emoji. */
const LONGEST_SIGN = 64;
