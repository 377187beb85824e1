import { isInCode } from './isInCode';

/** Closes the emphasis and the code that a text ends in while it is still being written. */
export function closeMarks(text: string): string {
  if (isInCode(text)) return text;
  const written = text.trimEnd();
  const closing = openMarks(written.slice(lastBlockStart(written)));
  return closing ? written + closing + text.slice(written.length) : text;
}

/** No emphasis goes on into the next paragraph, list item or cell. */
function lastBlockStart(text: string): number {
  const starts = Array.from(
    text.matchAll(/\n(?=[ \t]*(?:[-+*>#|]|\d+[.)])\s|\n)/g),
    ({ index }) => index + 1,
  );
  const start = starts.at(-1) ?? 0;
  return /^\s*\|/.test(text.slice(start)) ? text.lastIndexOf('|') : start;
}

/** What would close the marks that are open at a block's end, the innermost first. */
function openMarks(block: string): string {
  let open: string[] = [];
  for (const { 0: found, index } of block.matchAll(/\\.|`+[^`]*`+|`+|\*+|_+|~~/g)) {
    const mark = found[0] ?? '';
    if (mark === '\\' || /^`.*`$/s.test(found)) continue;
    const before = block[index - 1] ?? ' ';
    const after = block[index + found.length] ?? ' ';
    if (open.some((marks) => marks[0] === mark) && /\S/.test(before)) open = withoutOne(open, found);
    else if (/\S/.test(after) && !/[A-Za-z\d]/.test(before)) open.push(found);
  }
  return open.reverse().join('');
}

/** Marks in a row may close several emphases that were opened one by one. */
function withoutOne(open: string[], closing: string): string[] {
  const left: string[] = [];
  let rest = closing.length;
  for (const marks of [...open].reverse()) {
    const closed = marks[0] === closing[0] ? Math.min(rest, marks.length) : 0;
    rest -= closed;
    if (closed < marks.length) left.push(marks.slice(closed));
  }
  return left.reverse();
}
