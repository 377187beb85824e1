import type { ChatMessageMetadata, StackedTextBlock } from './chatMetadata';

/** The bubbles of a reply that is written as several: as the service lists them, or as its text marks them. */
export function stackedBlocksOf(content: string, metadata: ChatMessageMetadata = {}): StackedTextBlock[] {
  if (isStackedLayout(metadata)) return isStackedTextBlocks(metadata.blocks) ? metadata.blocks : [];
  const blocks = [...content.matchAll(/\[message\]([\s\S]*?)\[\/message\]/gi)]
    .map(([, text = ''], at) => ({ id: `stream-block-${at}`, type: 'text' as const, text: text.trim() }))
    .filter(({ text }) => text);
  return blocks.length > 1 ? blocks : [];
}

/** The service has cut the reply itself, so that all its bubbles show together. */
export const isStackedLayout = ({ blockLayout }: ChatMessageMetadata = {}): boolean =>
  blockLayout === 'stacked';

export const isStackedTextBlocks = (value: unknown): value is StackedTextBlock[] =>
  Array.isArray(value) &&
  value.length > 1 &&
  value.every((block) => block?.type === 'text' && typeof block.text === 'string' && block.text.trim());
