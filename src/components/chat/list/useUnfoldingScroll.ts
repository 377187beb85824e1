import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { clock } from '@/platform/clock';
import type { ChatScroller } from './types';

/** By then the part has its new height. */
const UNFOLDED_AFTER_MS = 300;
const NOTICEABLE = 5;

/** What `ChatScrollContext` offers to the messages of a list whose rows stand in `frame`. */
export function useUnfoldingScroll(scroller: RefObject<ChatScroller | null>, frame: RefObject<View | null>) {
  const timer = useRef<ReturnType<typeof clock.setTimeout> | null>(null);
  useEffect(() => () => clock.clearTimeout(timer.current), []);
  const settle = (part: View, isMisplaced: (distance: number) => boolean) => {
    scroller.current?.stopFollowing();
    clock.clearTimeout(timer.current);
    timer.current = clock.setTimeout(() => {
      frame.current?.measureInWindow((_x, top) => {
        part.measureInWindow((_left, y) => {
          if (isMisplaced(y - top)) scroller.current?.scrollBy(y - top);
        });
      });
    }, UNFOLDED_AFTER_MS);
  };
  return {
    scrollToTopOnToggle: (part: View) => settle(part, (distance) => Math.abs(distance) > NOTICEABLE),
    keepTopOnToggle: (part: View) => settle(part, (distance) => distance < -NOTICEABLE),
  };
}
