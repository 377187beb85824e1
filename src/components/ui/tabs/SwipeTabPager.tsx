import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { offStage } from '@/components/ui/keyboard';
import { noClickOfDrag } from '@/components/ui/list/noClickOfDrag';
import { useOnceIdle } from '../motion';
import { draggedTo, heightAt, pageAfterDrag } from './pagerRules';

interface SwipeTabPagerProps {
  /** The page on show; the caller changes it with `onIndexChange`. */
  index: number;
  onIndexChange: (index: number) => void;
  pages: ReactNode[];
}

/** Free space around each page inside the frame that cuts the others off, so that the cut lies beside the content. */
const INSET = 16;

/** Pages side by side that follow a finger; the pager is always as high as what it shows. */
export function SwipeTabPager({ index, onIndexChange, pages }: SwipeTabPagerProps) {
  /** Of a page; 0 until it is measured, which the page on show does alone. */
  const [width, setWidth] = useState(0);
  const offset = useSharedValue(0);
  const dragStart = useSharedValue(0);
  const heights = useSharedValue<number[]>(pages.map(() => 0));
  const last = pages.length - 1;
  /** The pages beside the first one on show wait until the screen has rest. */
  const [first] = useState(index);
  const hasRest = useOnceIdle();
  const areAllDrawn = hasRest || index !== first;

  useEffect(() => {
    offset.set(withTiming(index, SLIDE));
  }, [index, offset]);

  const measure = (page: number) => (event: LayoutChangeEvent) => {
    const height = Math.ceil(event.nativeEvent.layout.height);
    if (heights.get()[page] !== height) {
      heights.set(pages.map((_, at) => (at === page ? height : (heights.get()[at] ?? 0))));
    }
  };
  // A new one is handed to the second thread as a whole, so it is made only for what it hangs on.
  const drag = useMemo(
    () =>
      Gesture.Pan()
        .activeOffsetX([-16, 16])
        .failOffsetY([-12, 12])
        .onStart(() => {
          dragStart.set(offset.get());
          scheduleOnRN(noClickOfDrag);
        })
        .onUpdate(({ translationX }) => {
          offset.set(draggedTo(dragStart.get(), translationX, width, last));
        })
        .onEnd(({ translationX, velocityX }) => {
          const base = Math.round(dragStart.get());
          const target = pageAfterDrag(base, translationX, velocityX, width, last);
          offset.set(withTiming(target, SLIDE));
          if (target !== base) scheduleOnRN(onIndexChange, target);
        }),
    [width, last, onIndexChange, dragStart, offset],
  );
  const frame = useAnimatedStyle(() => ({ height: heightAt(offset.get(), heights.get()) }));
  const row = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() * width }] }));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y" userSelect="none">
      <Animated.View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.frame, frame]}
      >
        <Animated.View style={[styles.row, row]}>
          {pages.map((page, at) =>
            width > 0 || at === index ? (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
                key={at}
                {...offStage(at !== index)}
                onLayout={measure(at)}
                style={[styles.page, { width: width || '100%' }]}
              >
                {areAllDrawn || at === index ? page : null}
              </View>
            ) : null,
          )}
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const SLIDE = { duration: 280, easing: Easing.out(Easing.cubic) };

const styles = StyleSheet.create({
  frame: { marginTop: -INSET, marginHorizontal: -INSET, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  page: { paddingTop: INSET, paddingHorizontal: INSET },
});
