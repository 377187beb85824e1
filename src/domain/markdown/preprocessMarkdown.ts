/** The text for the Markdown view: without the marks that steer the chat. */
export const preprocessMarkdown = (text: string): string => text.replace(CHAT_MARKS, '');

const CHAT_MARKS = /\[\/?message\]|\[reply_mode=\w*\]/gi;
