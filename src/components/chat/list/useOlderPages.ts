import { useRef } from 'react';

/** A share of the visible height, and points. */
const NEAR = 0.35;
const TOP = 24;

interface Options {
  hasMoreMessages: boolean;
  isLoadingMore: boolean;
  messageCount: number;
  onLoadMore: () => void;
}

/**
 * Asks for older messages when the oldest one comes near. A page that brought nothing, as without a network, is asked
 * for again at the very top, each time the reader comes there. The returned function takes where the list stands.
 */
export function useOlderPages({ hasMoreMessages, isLoadingMore, messageCount, onLoadMore }: Options) {
  const asked = useRef({ atCount: -1, hasLeftTop: false });
  return (offset: number, height: number) => {
    const { atCount, hasLeftTop } = asked.current;
    const isDue = messageCount === atCount ? hasLeftTop && offset <= TOP : offset <= NEAR * height;
    if (offset > TOP) asked.current.hasLeftTop = true;
    if (!isDue || !hasMoreMessages || isLoadingMore) return;
    asked.current = { atCount: messageCount, hasLeftTop: false };
    onLoadMore();
  };
}
