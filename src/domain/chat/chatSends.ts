import type { MessageImage } from './chatMessage';
import type { ChatMessageMetadata } from './chatMetadata';
import type { ChatSendOptions } from './chatTurn';
import type { OutboxEntry } from './outboxEntry';

/** What the user's own message keeps of its options. */
export function buildUserMessageMetadata(options: ChatSendOptions = {}): ChatMessageMetadata | undefined {
  const { taskMentions, quotedMessage, answeredMessageId, voiceSessionId, messageKind } = options;
  const metadata: ChatMessageMetadata = {
    ...(taskMentions?.length && { taskMentions }),
    ...(quotedMessage && { quotedMessage }),
    ...(answeredMessageId && { answeredMessageId }),
    ...(voiceSessionId && { voiceSessionId }),
    ...(messageKind && { messageKind }),
  };
  return Object.keys(metadata).length > 0 ? metadata : undefined;
}

export const getOptimisticImages = ({ images }: ChatSendOptions = {}): MessageImage[] | undefined =>
  images?.length ? images : undefined;

/** Whether the message may share a turn with its neighbours. */
export const isBatchableChatSend = (options: ChatSendOptions = {}): boolean =>
  !options.quotedMessage &&
  !options.taskMentions?.length &&
  !options.chatMode &&
  !options.isModeEntry &&
  !options.voiceSessionId &&
  !options.focusCompletionContext &&
  !options.pipeline;

/** The text of a turn: the one message as it is, or several as a list. */
export function buildBatchedModelContent(
  entries: readonly Pick<OutboxEntry, 'content' | 'options'>[],
): string {
  const [first, ...others] = entries;
  if (!first || others.length === 0) return first?.content ?? '';
  const lines = entries.map(({ content, options }, place) =>
    [`${place + 1}.`, content.trim(), imageNote(options.images?.length ?? 0)].filter(Boolean).join(' '),
  );
  const header = `[The user sent ${entries.length} messages in a row. Read them together and respond naturally, covering each point.]`;
  return [header, ...lines].join('\n');
}

const imageNote = (count: number) => count > 0 && `[${count} image${count > 1 ? 's' : ''} attached]`;
