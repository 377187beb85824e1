import { CJK_CHARACTER } from './cjkText';
import type { MarkdownNode } from './markdownTree';

const CHARACTER_WIDTH = 8.5;
const CELL_PADDING = 18;
const NARROWEST = 64;
const WIDEST = 240;

const known = new WeakMap<MarkdownNode, number[]>();

/** How wide each column of a table is, in points: as its widest cell needs, within limits. */
export function getColumnWidths(table: MarkdownNode): number[] {
  const before = known.get(table);
  if (before) return before;
  const widths: number[] = [];
  for (const row of table.children.flatMap((part) => part.children)) {
    row.children.forEach((cell, column) => {
      const width = CHARACTER_WIDTH * textUnits(cell) + CELL_PADDING;
      widths[column] = Math.max(widths[column] ?? NARROWEST, Math.min(WIDEST, width));
    });
  }
  known.set(table, widths);
  return widths;
}

function textUnits({ type, content, children }: MarkdownNode): number {
  if (type === 'text' || type === 'code_inline')
    return Array.from(content).reduce((units, sign) => units + (CJK_CHARACTER.test(sign) ? 2 : 1), 0);
  return children.reduce((units, child) => units + textUnits(child), 0);
}
