import type { MarkdownNode } from './markdownTree';

/** Chinese, Japanese and Korean signs, with their punctuation and full-width forms. */
export const CJK_CHARACTER = /[\u2E80-\u9FFF\uAC00-\uD7AF\uF900-\uFAFF\uFF00-\uFFEF]/;
const EVERY_CJK = new RegExp(CJK_CHARACTER, 'g');

const known = new WeakMap<MarkdownNode, boolean>();

/** Whether a paragraph has at least as many Chinese, Japanese or Korean signs as Latin letters. */
export function isCjkHeavy(node: MarkdownNode): boolean {
  const before = known.get(node);
  if (before !== undefined) return before;
  const text = plainText(node);
  const signs = text.match(EVERY_CJK)?.length ?? 0;
  const isHeavy = signs > 0 && signs >= (text.match(/[A-Za-z]/g)?.length ?? 0);
  known.set(node, isHeavy);
  return isHeavy;
}

const plainText = ({ type, content, children }: MarkdownNode): string =>
  type === 'text' ? content : children.map(plainText).join('');
