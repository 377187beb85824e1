import { plainWords } from '../markdown/plainWords';
import { cleanMessageText } from './cleanMessageText';

/** A reply in a list of chats: its words, without the marks of Markdown and in one line. */
export const previewText = (text: string): string =>
  spokenText(text)
    .replace(/^\d+[.)] /gm, '')
    .replace(/\s+/g, ' ');

/** The same in its lines, as screen readers read it. */
export const spokenText = (text: string): string => plainWords(cleanMessageText(text));
