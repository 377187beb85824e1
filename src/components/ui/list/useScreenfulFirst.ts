import { useWindowDimensions } from 'react-native';
import { useOnceIdle } from '../motion';

/**
 * How many rows to draw of a page that scrolls: those that can be seen at first, and all once the app has rest. What
 * stands above them is at least as high as one.
 */
export function useScreenfulFirst(rowHeight: number): number {
  const { height } = useWindowDimensions();
  return useOnceIdle() ? Number.POSITIVE_INFINITY : Math.floor(height / rowHeight);
}
