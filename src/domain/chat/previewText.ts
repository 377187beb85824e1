import { cleanMessageText } from './cleanMessageText';

/** A reply in a list of chats: its words, without the marks of Markdown and in one line. */
export const previewText = (text: string): string =>
  cleanMessageText(text)
    .replace(/^\s*(?:#{1,6}|>|[-*+]|\d+[.)])\s+/gm, '')
    .replace(/!?\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/(\*\*|__|~~|`+)(?=\S)(.+?)\1/g, '$2')
    .replace(/(^|\W)[*_](?=\S)(.+?)[*_](?!\w)/g, '$1$2')
    .replace(/\s+/g, ' ');
