/** The text for the Markdown view: without the marks that steer the chat. */
export const preprocessMarkdown = (text: string): string => text.replace(CHAT_MARKS, '');

/** The desktop bot begins what it says with "[text]". */
const CHAT_MARKS = /\[\/?message\]|\[reply_mode=\w*\]|^\[text\](?![(:[])[ \t]*/gim;
