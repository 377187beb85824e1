import MarkdownIt from 'markdown-it';
import cjkFriendly from 'markdown-it-cjk-friendly';
import { mathSyntax } from './mathSyntax';

export type MarkdownParser = MarkdownIt;

/**
 * A parser for what assistants and people write. HTML stays text, and an address that would run something, such as
 * `javascript:`, makes no link.
 */
export function createMarkdownItInstance(): MarkdownParser {
  const parser = new MarkdownIt({ html: false, linkify: true });
  // Emphasis beside Chinese or Japanese signs, which have no spaces around them.
  parser.use(cjkFriendly).use(mathSyntax);
  // A dash below a line begins a list or a rule; with underlined headings the line would grow for a moment.
  parser.disable('lheading');
  // HTML's only way to break a line within a table.
  parser.inline.ruler.push('line_break', (state, silent) => {
    const [tag] = /^<br *\/?>/i.exec(state.src.slice(state.pos, state.pos + 8)) ?? [];
    if (!tag) return false;
    if (!silent) state.push('hardbreak', 'br', 0);
    state.pos += tag.length;
    return true;
  });
  // Only whole addresses: "README.md" is a file, not a page.
  parser.linkify.set({ fuzzyLink: false, fuzzyEmail: false, fuzzyIP: false });
  return parser;
}
