import { isInCode } from './isInCode';

/**
 * Where a text that is still being written may end for now, near `end`: not within a link, a formula, a table's head or
 * the marks that open a line or an emphasis. What stands before `start` shows already.
 */
export function atWholeMarks(text: string, end: number, start: number): number {
  let inCode = isInCode(text.slice(0, start));
  let at = start;
  let opening = start;
  let isOpening = false;
  while (at < end || isOpening) {
    const unit = unitAt(text, at, inCode ? [FENCE] : UNITS);
    // Marks show with the first thing behind them.
    if (!isOpening) opening = at;
    if (!unit?.isWhole && (unit || at === text.length)) return opening;
    at = unit?.end ?? at + 1;
    isOpening = unit?.marks.isOpening ?? false;
    if (unit?.marks === FENCE) inCode = !inCode;
  }
  return at;
}

interface Marks {
  whole: RegExp;
  /** As far as it has come. */
  half?: RegExp;
  atLineStart?: boolean;
  /** Nothing by itself. */
  isOpening?: boolean;
}

interface Unit {
  marks: Marks;
  end: number;
  isWhole: boolean;
}

function unitAt(text: string, at: number, all: Marks[]): Unit | undefined {
  const isLineStart = at === 0 || text[at - 1] === '\n';
  if (!isLineStart && !STARTS.includes(text[at] ?? ' ')) return undefined;
  for (const marks of all) {
    const { whole, half, atLineStart } = marks;
    if (atLineStart && !isLineStart) continue;
    const end = endOf(whole, text, at);
    if (end) return { marks, end, isWhole: true };
    // What isn't closed in time was never opened.
    if (half && text.length - at <= LONGEST && endOf(half, text, at)) return { marks, end, isWhole: false };
  }
  return undefined;
}

function endOf(pattern: RegExp, text: string, at: number): number {
  pattern.lastIndex = at;
  return pattern.test(text) ? pattern.lastIndex : 0;
}

const LONGEST = 1000;
const STARTS = '![]\\$*_~`';

const FENCE: Marks = {
  whole: /[ \t>]*(?:`{3,}(?!`)|~{3,}(?!~)).*\n/y,
  half: /[ \t>]*(?:`{3,}.*|~{3,}.*|`+|~+)$/y,
  atLineStart: true,
};

const UNITS: Marks[] = [
  FENCE,
  // A table's head, with the line below it that makes it one.
  {
    whole: /[ \t]*\|.*\n(?:[ \t:|-]+\n|(?![ \t:|-]*$))/y,
    half: /[ \t]*\|.*(?:\n[ \t:|-]*)?$/y,
    atLineStart: true,
  },
  // What makes a line a heading, a quote or a list's item.
  { whole: /[ \t]*(?:(?:[-+*>#=]+|\d{1,3}[.)]?|\[[ xX]\])[ \t]*)+/y, atLineStart: true, isOpening: true },
  { whole: /!?\[[^\]\n]*\](?:\([^)\n]*\)|(?=[^(]))/y, half: /!?\[[^\]\n]{0,38}(?:\](?:\([^)\n]*)?)?$/y },
  // Its text may have been too long to wait for.
  { whole: /\](?:\([^)\n]*\)|(?=[^(]))/y, half: /\](?:\([^)\n]*)?$/y },
  { whole: /\$\$[^$]+\$\$/y, half: /\$\$[^$]*\$?$/y },
  { whole: /\\\[[\s\S]+?\\\]|\\\([\s\S]+?\\\)|\\[^[(]/y, half: /\\(?:[[(][\s\S]*)?$/y },
  // Behind a dollar sign, a number is money unless something follows that only formulas have.
  { whole: /\$[^\s$][^$\n]*\$/y, half: /\$(?:[A-Za-z(|\\][^$\n]{0,60}|[^\s$][^$\n]*[\\^_{][^$\n]*)?$/y },
  { whole: /[*_~`]+/y, isOpening: true },
];
