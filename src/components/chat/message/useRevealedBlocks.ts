import { useEffect, useState } from 'react';
import type { StackedTextBlock } from '@/domain/chat/chatMetadata';
import { clock } from '@/platform/clock';

interface Reveal {
  /** The service has cut the reply itself: nothing waits. */
  atOnce: boolean;
  /** The reply's bubbles have begun to come, and stand there as one text until the second one is whole. */
  isBegun: boolean;
  rowKey?: string;
}

/**
 * The bubbles of a reply as far as they show: one after the other, each once the text has stood still for a moment.
 * What could be read already stays. A row that is used again for another message begins afresh.
 */
export function useRevealedBlocks(
  blocks: readonly StackedTextBlock[],
  { atOnce, isBegun, rowKey }: Reveal,
): StackedTextBlock[] {
  const [held, setHeld] = useState<Held>({ shown: 1 });
  const isOther = held.rowKey !== rowKey;
  if (isBegun && (isOther || held.shown !== 'one text')) setHeld({ rowKey, shown: 'one text' });
  else if (blocks.length > 0 && isOther) setHeld({ rowKey, shown: 1 });
  else if (blocks.length > 0 && held.shown === 'one text') setHeld({ rowKey, shown: blocks.length });
  const shown = held.shown === 'one text' ? 0 : held.shown;
  const count = atOnce ? blocks.length : Math.min(blocks.length, shown);

  useEffect(() => {
    if (count >= blocks.length) return;
    const timer = clock.setTimeout(() => setHeld({ rowKey, shown: count + 1 }), REVEAL_STEP_MS);
    return () => clock.clearTimeout(timer);
  }, [blocks, count, rowKey]);

  return blocks.slice(0, count);
}

interface Held {
  rowKey?: string;
  shown: number | 'one text';
}

const REVEAL_STEP_MS = 500;
