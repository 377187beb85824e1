import { startTransition, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { afterInteractions } from '@/platform/afterInteractions';

/**
 * How many rows to draw of a page that scrolls: those that can be seen at first, and all once the app has rest. What
 * stands above them is at least as high as one.
 */
export function useScreenfulFirst(rowHeight: number): number {
  const { height } = useWindowDimensions();
  const [hasRest, setHasRest] = useState(false);
  useEffect(() => afterInteractions(() => startTransition(() => setHasRest(true))), []);
  return hasRest ? Number.POSITIVE_INFINITY : Math.floor(height / rowHeight);
}
