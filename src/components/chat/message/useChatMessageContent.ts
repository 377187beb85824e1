import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { withoutMarks } from '@/domain/chat/cleanMessageText';
import { parseQuickReplies } from '@/domain/chat/parseQuickReplies';
import { hasQuillbeamTags, stripQuillbeamTags } from '@/domain/chat/quillbeamTags';
import { isStackedLayout, stackedBlocksOf } from '@/domain/chat/stackedBlocks';
import type { ChatMessageContentState } from './types';
import { useRevealedBlocks } from './useRevealedBlocks';

interface MessageContent {
  content: string | undefined;
  isUser: boolean;
  isDMMode?: boolean;
  metadata?: ChatMessageMetadata;
  rowKey?: string;
}

/** Turns a message's stored text into what its bubble and its menu show. Only the assistant's have marks in them. */
export function useChatMessageContent({
  content = '',
  isUser,
  isDMMode = false,
  metadata,
  rowKey,
}: MessageContent): ChatMessageContentState {
  const isPersons = isUser || isDMMode;
  const { cleanContent, replies } = isPersons ? asWritten(content) : parseQuickReplies(content);
  const blocks = isPersons ? NONE : stackedBlocksOf(content, metadata);
  const isBegun = !isPersons && blocks.length === 0 && content.includes('[message]');
  const shown = useRevealedBlocks(blocks, { atOnce: isStackedLayout(metadata), isBegun, rowKey });
  const isQuillbeamMessage = !isPersons && hasQuillbeamTags(cleanContent);
  return {
    contentWithoutReplies: cleanContent,
    // They belong below the last bubble.
    quickReplies: shown.length < blocks.length ? NONE : replies,
    stackedBlocks: shown.length > 0 ? shown : undefined,
    isQuillbeamMessage,
    previewPlainContent: isPersons ? content.trim() : plainText(cleanContent, isQuillbeamMessage),
    isMultiLine: content.includes('\n') || content.length > LINE_LENGTH,
  };
}

const asWritten = (content: string) => ({ cleanContent: content, replies: [] });

const plainText = (text: string, isQuillbeamMessage: boolean) =>
  withoutMarks(isQuillbeamMessage ? stripQuillbeamTags(text) : text).trim();

const NONE: never[] = [];
/** Characters that surely fit into one line. */
const LINE_LENGTH = 40;
