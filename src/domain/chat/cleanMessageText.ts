import { openFence } from '../markdown/isInCode';
import { parseQuickReplies } from './parseQuickReplies';

/** What a message says in words: for copying, quoting and reading aloud. */
export function cleanMessageText(text: string | undefined): string {
  if (!text) return '';
  return withoutMarks(withoutToolLines(parseQuickReplies(text).cleanContent))
    .replace(/[ \t]+\n/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}

/** Takes out the marks by which a reply is cut into bubbles, and left-overs of others. */
export const withoutMarks = (text: string): string =>
  text
    .replace(/\[reply_mode=\w*\]|\[\/?message\]|\[plan-complete\]|\[\/?quick-replies\]/gi, '')
    .replace(/^\[text\](?![(:[])[ \t]*/gim, '')
    .replace(/\[(?:tool|status|edit):[\w:-]+\](?!\()/gi, '');

/** The desktop bot's lines on its tools, and the files that it has changed. */
function withoutToolLines(text: string): string {
  let isInEdit = false;
  let fence = '';
  const isKept = (line: string) => {
    const key = LINE_KEY.exec(line)?.[1]?.toLowerCase() ?? '';
    if (key === 'edit:start' || key === 'edit:end') {
      isInEdit = key === 'edit:start';
      return false;
    }
    if (isInEdit) return false;
    fence = openFence(line, fence);
    // A log in a block of code may have lines such as "[error] not found".
    return !isToolLineTag(key) || (fence !== '' && !key.includes(':'));
  };
  return text.split('\n').filter(isKept).join('\n');
}

const LINE_KEY = /^\s*\[([a-z][\w-]*(?::[\w-]+)*)\]/i;

/** Whether lines that begin with this word in brackets are the desktop bot's. */
export const isToolLineTag = (key: string): boolean =>
  /^(?:init|error|context|collapsed|tool|status)$|^(?:tool|status|edit):/.test(key);
