import remend from 'remend';

/** The text for the Markdown view: without the marks that steer the chat, and with what is half written closed. */
export function preprocessMarkdown(text: string): string {
  return remend(text.replace(CHAT_MARKS, ''), { linkMode: 'text-only' });
}

const CHAT_MARKS = /\[\/?message\]|\[reply_mode=\w*\]/gi;
