import type MarkdownIt from 'markdown-it';

/** Each takes a phone a millisecond or two to draw. Whoever sends more must not stop the other's app. */
const MOST_FORMULAS = 200;
const MOST_LINES = 100;

/**
 * Formulas: `$…$` and `\(…\)` in a line, `$$…$$` and `\[…\]` on their own. Their elements are "math_inline" and
 * "math_block", with the TeX as content. Those beyond `MOST_FORMULAS` stay as they were written.
 */
export function mathSyntax(parser: MarkdownIt): void {
  parser.block.ruler.before('fence', 'math_block', blockRule, {
    alt: ['paragraph', 'reference', 'blockquote', 'list'],
  });
  parser.inline.ruler.before('escape', 'math_inline', inlineRule);
}

type BlockRule = Parameters<MarkdownIt['block']['ruler']['push']>[1];
type InlineRule = Parameters<MarkdownIt['inline']['ruler']['push']>[1];

/** How many formulas a text has so far; its `env` lives as long as its parsing. */
const counts = new WeakMap<object, number>();
const isFull = ({ env }: { env: object }): boolean => (counts.get(env) ?? 0) >= MOST_FORMULAS;
const count = ({ env }: { env: object }) => counts.set(env, (counts.get(env) ?? 0) + 1);

/** Its lines belong to the formula, even where one looks like a list's. */
const blockRule: BlockRule = (state, startLine, endLine, silent) => {
  const start = (state.bMarks[startLine] ?? 0) + (state.tShift[startLine] ?? 0);
  const closing = { $$: '$$', '\\[': '\\]' }[state.src.slice(start, start + 2)];
  if (!closing || isFull(state)) return false;
  for (let line = startLine; line < Math.min(endLine, startLine + MOST_LINES); line += 1) {
    const from = line === startLine ? start + 2 : (state.bMarks[line] ?? 0);
    const end = state.eMarks[line] ?? 0;
    const close = state.src.slice(from, end).indexOf(closing);
    if (close < 0) continue;
    // With more behind it, it stands within a text.
    if (state.src.slice(from + close + 2, end).trim()) return false;
    if (!silent) {
      count(state);
      const token = state.push('math_block', 'math', 0);
      token.content = state.src.slice(start + 2, from + close).trim();
      token.map = [startLine, line + 1];
      state.line = line + 1;
    }
    return true;
  }
  return false;
};

const FORMULA =
  /\$\$([^$]+)\$\$|\\\[([\s\S]+?)\\\]|\\\(([\s\S]+?)\\\)|\$((?:[^\s$\\]|\\.)(?:(?:[^$\\\n]|\\.)*(?:[^\s$\\]|\\.))?)\$(?!\d)/y;

const inlineRule: InlineRule = (state, silent) => {
  const { src, pos } = state;
  const first = src[pos];
  if ((first !== '$' && first !== '\\') || isFull(state)) return false;
  FORMULA.lastIndex = pos;
  const [whole, ...contents] = FORMULA.exec(src) ?? [];
  const content = contents.find(Boolean)?.trim();
  if (!whole || !content || (contents[3] && isMoney(src[pos - 1], content))) return false;
  if (!silent) {
    count(state);
    const isBlock = whole.startsWith('$$') || whole.startsWith('\\[');
    state.push(isBlock ? 'math_block' : 'math_inline', 'math', 0).content = content;
  }
  state.pos += whole.length;
  return true;
};

/** "5$ or 6$", "$5 or US$", "$20/$30": an amount and words, without anything that only formulas have. */
const isMoney = (before: string | undefined, content: string): boolean =>
  /[\w$]/.test(before ?? '') ||
  (/^\d/.test(content) && !/[\\^_{}=+<>*]/.test(content) && /[^\d.,]/.test(content));
