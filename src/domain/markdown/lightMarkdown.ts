/** One line of a light Markdown text. */
export type LightBlock =
  | { kind: 'heading'; level: 1 | 2 | 3; text: string; tone: number }
  | { kind: 'item' | 'paragraph'; parts: LightPart[] }
  /** Small words in the middle, such as a remark. */
  | { kind: 'note'; text: string }
  | { kind: 'rule' | 'gap' };

export interface LightPart {
  text: string;
  isBold: boolean;
}

/** How many colours headings are told apart by; the same words always get the same one. */
const HEADING_TONES = 5;

/**
 * The few marks that the assistant uses in what it writes down by itself, each line for itself. Chat messages have all of
 * Markdown. Some texts know no notes: a line between stars is then one like others.
 */
export function lightMarkdown(content: string, { hasNotes = true } = {}): LightBlock[] {
  return content.split('\n').map((line) => {
    const [, hashes, heading = ''] = /^(#{1,3}) ([\s\S]*)$/.exec(line) ?? [];
    if (hashes) {
      const tone = [...Array(heading.length).keys()].reduce((sum, at) => sum + heading.charCodeAt(at), 0);
      return {
        kind: 'heading',
        level: hashes.length as 1 | 2 | 3,
        text: processTextSpacing(heading),
        tone: tone % HEADING_TONES,
      };
    }
    if (line.startsWith('- ')) return { kind: 'item', parts: partsOf(line.slice(2)) };
    if (line.startsWith('---')) return { kind: 'rule' };
    // Before the bold words, so that a line that is bold as a whole is a note.
    if (hasNotes && /^\*[\s\S]*\*$/.test(line)) {
      return { kind: 'note', text: processTextSpacing(line.replaceAll('*', '')) };
    }
    if (line.trim() === '') return { kind: 'gap' };
    return { kind: 'paragraph', parts: partsOf(line) };
  });
}

const partsOf = (text: string): LightPart[] =>
  processTextSpacing(text)
    .split(/(\*\*[^*]+\*\*)/)
    .filter((part) => part !== '')
    .map((part) =>
      /^\*\*[^*]+\*\*$/.test(part)
        ? { text: part.slice(2, -2), isBold: true }
        : { text: part, isBold: false },
    );

const DIGIT = '[0-9]';
const LETTER = '[a-zA-Z]';
const IDEOGRAPH = '[\u4e00-\u9faf]';
const NEIGHBOURS = [
  [DIGIT, IDEOGRAPH],
  [IDEOGRAPH, DIGIT],
  [DIGIT, LETTER],
  [LETTER, DIGIT],
  [LETTER, IDEOGRAPH],
  [IDEOGRAPH, LETTER],
].map(([before, after]) => new RegExp(`(?<=${before})(?=${after})`, 'g'));

/** Puts a blank between ideographs, Latin letters and digits that touch. */
export const processTextSpacing = (text: string): string =>
  NEIGHBOURS.reduce((spaced, between) => spaced.replace(between, ' '), text);
