import { useRef, useState } from 'react';
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';

export interface DragScroll {
  /** A record is taken up; from then on it hears how far the page has gone. */
  begin(onScrolled: (way: number) => void): void;
  /** The finger is at that height of the window. */
  lean(y: number): void;
  end(): void;
}

/** From the upper and the lower end of the window. */
const EDGE = 130;
const STEP = 7;

/** Scrolls a page on while a record that the user moves is held at its upper or lower end. */
export function useDragScroll() {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [page] = useState(() => {
    let direction = 0;
    let start = 0;
    let tell: ((way: number) => void) | null = null;
    const scroll = () => {
      if (direction === 0) return;
      scroller.current?.scrollTo({ y: Math.max(0, offset.current + STEP * direction), animated: false });
      requestAnimationFrame(scroll);
    };
    return {
      begin(onScrolled: (way: number) => void) {
        start = offset.current;
        tell = onScrolled;
      },
      lean(y: number) {
        const before = direction;
        direction = y < EDGE ? -1 : Number(y > Dimensions.get('window').height - EDGE);
        if (before === 0 && tell) scroll();
      },
      end() {
        direction = 0;
        tell = null;
      },
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = nativeEvent.contentOffset.y;
        tell?.(offset.current - start);
      },
    };
  });
  return { page, scrollProps: { ref: scroller, onScroll: page.onScroll, scrollEventThrottle: 16 } };
}
