/** What people wrote, as a part of a line of Markdown: nothing in it becomes a mark, a link, a picture or a formula. */
export const asMarkdown = (text: string): string =>
  text
    .replace(/\s+/g, ' ')
    .trim()
    // Behind a backslash, brackets would begin a formula.
    .replaceAll('[', '(')
    .replaceAll(']', ')')
    .replace(/[\\`*_~$<|]/g, '\\$&');
