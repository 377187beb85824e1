import type { ChatMessageRecord } from './chatMessage';
import { cleanMessageText } from './cleanMessageText';
import { cutText } from './cutText';

const LONGEST_QUOTE = 500;

/** What a message says, without what only the app reads in a reply. */
export const messageWords = ({ content, isUser }: Pick<ChatMessageRecord, 'content' | 'isUser'>): string =>
  isUser ? content.trim() : cleanMessageText(content);

/** The text as the next message carries it when it quotes it. */
export const quoteText = (text: string): string =>
  text.length > LONGEST_QUOTE ? `${cutText(text, LONGEST_QUOTE)}…` : text;
