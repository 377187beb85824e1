import type { MessageImage } from '@/domain/chat/chatMessage';
import type { QuotedMessage } from '@/domain/chat/chatMetadata';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import { type InsertedMention, mentionsIn } from '@/domain/chat/mentions';

interface Added {
  mentions: InsertedMention[];
  quotedMessage?: QuotedMessage | null;
  images: MessageImage[];
}

/** What goes along with a text, as far as there is any. */
export function composerOptions(text: string, added: Added): ChatSendOptions | undefined {
  const taskMentions = mentionsIn(text, added.mentions);
  const options: ChatSendOptions = {};
  if (taskMentions.length > 0) options.taskMentions = taskMentions;
  if (added.quotedMessage) options.quotedMessage = added.quotedMessage;
  if (added.images.length > 0) options.images = added.images;
  if (added.images.length > 0 && !text) options.messageKind = 'image';
  return Object.keys(options).length > 0 ? options : undefined;
}
