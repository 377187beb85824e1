import { useEffect, useState } from 'react';
import type { StackedTextBlock } from '@/domain/chat/chatMetadata';
import { clock } from '@/platform/clock';

interface Reveal {
  /** The service has cut the reply itself: nothing waits. */
  atOnce: boolean;
  /** Absent while the reply streams. */
  messageId?: string;
}

/**
 * The bubbles of a reply as far as they show: one after the other, each once the text has stood still for a moment.
 * A row that is used again for another message begins afresh.
 */
export function useRevealedBlocks(
  blocks: readonly StackedTextBlock[],
  { atOnce, messageId }: Reveal,
): StackedTextBlock[] {
  const begin = () => ({ messageId, count: countShownLast(blocks) });
  const [held, setHeld] = useState(begin);
  if (held.messageId !== messageId || (blocks.length === 0 && held.count > 0)) setHeld(begin());
  const count = atOnce ? blocks.length : Math.min(blocks.length, Math.max(held.count, 1));

  useEffect(() => {
    if (count > 0) shownLast = blocks.slice(0, count).map(({ text }) => text);
    if (count >= blocks.length) return;
    const timer = clock.setTimeout(() => setHeld({ messageId, count: count + 1 }), REVEAL_STEP_MS);
    return () => clock.clearTimeout(timer);
  }, [blocks, count, messageId]);

  return blocks.slice(0, count);
}

const REVEAL_STEP_MS = 500;

/** Bubbles stay when the finished reply takes the place of the streaming one, mostly in another row. */
let shownLast: string[] = [];

function countShownLast(blocks: readonly StackedTextBlock[]): number {
  const different = blocks.findIndex(({ text }, place) => text !== shownLast[place]);
  return different < 0 ? blocks.length : different;
}
