import { tex } from '@mdit/plugin-tex';
import MarkdownIt from 'markdown-it';
import cjkFriendly from 'markdown-it-cjk-friendly';

export type MarkdownParser = MarkdownIt;

/**
 * A parser for what assistants and people write. HTML stays text, and an address that would run something, such as
 * `javascript:`, makes no link.
 */
export function createMarkdownItInstance(): MarkdownParser {
  const parser = new MarkdownIt({ html: false, linkify: true });
  // Emphasis beside Chinese or Japanese signs, which have no spaces around them.
  parser.use(cjkFriendly);
  parser.use(tex, { delimiters: 'all', render: (content) => content });
  // A dash below a line begins a list or a rule; with underlined headings the line would grow for a moment.
  parser.disable('lheading');
  // Only whole addresses: "README.md" is a file, not a page.
  parser.linkify.set({ fuzzyLink: false, fuzzyEmail: false, fuzzyIP: false });
  return parser;
}
