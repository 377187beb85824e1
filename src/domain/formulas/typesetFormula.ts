import { createFormulaEngine, type FormulaEngine } from './formulaEngine';
import { type FormulaShape, formulaShape } from './formulaShape';

/** A part of a formula, behind which a line may end. */
export interface FormulaPiece extends FormulaShape {
  /** Free space behind it, in thousandths of the text's size. */
  gap: number;
}

const MOST_KNOWN = 500;

let engine: FormulaEngine | undefined;
const known = new Map<string, FormulaPiece[] | null>();

/** The drawing of a formula in TeX, or null for what is none. */
export function typesetFormula(source: string, isBlock: boolean): FormulaPiece[] | null {
  const key = `${isBlock}${source}`;
  const before = known.get(key);
  if (before !== undefined) return before;
  const pieces = typeset(source, isBlock);
  if (known.size >= MOST_KNOWN) known.clear();
  known.set(key, pieces);
  return pieces;
}

function typeset(source: string, isBlock: boolean): FormulaPiece[] | null {
  engine ??= createFormulaEngine();
  const pieces: FormulaPiece[] = [];
  try {
    for (const node of engine(source.replace(NUMBERING, ''), isBlock)) {
      const last = pieces.at(-1);
      if (node.kind === 'svg') pieces.push({ ...formulaShape(node), gap: 0 });
      else if (last) last.gap = BREAK_GAPS[Number(node.attributes?.size)] ?? 0;
    }
    return pieces;
  } catch {
    return null;
  }
}

/** Formulas in a chat need no numbers to refer to. */
const NUMBERING = /\\(?:tag\*?|label)\s*\{[^{}]*\}|\\(?:nonumber|notag)\b/g;

/** How wide the space of each size is. */
const BREAK_GAPS = [0, 111, 167, 222, 278, 333];
