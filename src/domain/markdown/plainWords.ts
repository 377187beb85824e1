/** What a Markdown text says, line by line, for places that show or read it without its looks. Numbers stay. */
export const plainWords = (text: string): string =>
  text
    .replace(/^[ \t>]*(?:`{3,}|~{3,}).*$/gm, '')
    // A rule, or the line below a table's head.
    .replace(/^(?=[^-\n]*-)[ \t|:-]{2,}$/gm, '')
    .replace(/^[ \t]*\|(.*)\|[ \t]*$/gm, (_row, cells: string) => cells.trim().replace(/\s*\|\s*/g, ', '))
    .replace(/^\s*(?:(?:#{1,6}|>|[-*+])\s+)+(?:\[[ xX]\]\s+)?/gm, '')
    .replace(/!?\[([^[\]]*)\]\([^)]*\)/g, '$1')
    .replace(/(\*\*|__|~~|`+|\$\$)(?=\S)(.+?)\1/g, '$2')
    .replace(/(^|\W)[*_](?=\S)(.{1,300}?)[*_](?!\w)/g, '$1$2')
    .replace(/\n\s*/g, '\n')
    .trim();
