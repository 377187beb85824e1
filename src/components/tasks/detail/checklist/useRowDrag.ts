import { useLayoutEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { selectionTick } from '@/platform/haptics';
import { landingOf, placeUnder, shiftOf } from './dragRules';

const SHIFT = { duration: 160 };

export interface RowDrag {
  heights: SharedValue<number[]>;
  /** -1 while nothing is dragged. */
  from: SharedValue<number>;
  to: SharedValue<number>;
  offset: SharedValue<number>;
}

/** What the rows of a list share while one of them is dragged; another list begins anew. */
export function useRowDrag(rows: readonly unknown[]): RowDrag {
  const heights = useSharedValue<number[]>([]);
  const from = useSharedValue(-1);
  const to = useSharedValue(-1);
  const offset = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the new rows stand in their new places
  useLayoutEffect(() => {
    heights.set(heights.get().slice(0, rows.length));
    from.set(-1);
    to.set(-1);
    offset.set(0);
  }, [rows]);
  return { heights, from, to, offset };
}

/** The handle's gesture and the motion of one row. */
export function useDraggedRow({ heights, from, to, offset }: RowDrag, index: number, onMove: MoveRow) {
  const gesture = Gesture.Pan()
    .activateAfterLongPress(180)
    .onStart(() => {
      from.set(index);
      to.set(index);
      offset.set(0);
      scheduleOnRN(selectionTick);
    })
    .onUpdate(({ translationY }) => {
      offset.set(translationY);
      to.set(placeUnder(heights.get(), index, translationY));
    })
    .onEnd(() => {
      const target = to.get();
      offset.set(
        withTiming(landingOf(heights.get(), index, target), SHIFT, (isLanded) => {
          if (isLanded) scheduleOnRN(onMove, index, target);
        }),
      );
    });
  const motion = useAnimatedStyle(() => {
    const isDragged = from.get() === index;
    const shift = shiftOf(index, heights.get(), from.get(), to.get());
    return {
      zIndex: isDragged ? 1 : 0,
      boxShadow: isDragged ? '0 3px 8px rgba(0, 0, 0, 0.12)' : 'none',
      transform: [
        { translateY: isDragged ? offset.get() : from.get() < 0 ? 0 : withTiming(shift, SHIFT) },
        { scale: isDragged ? 1.02 : 1 },
      ],
    };
  });
  const measure = (height: number) => {
    const known = heights.get();
    if (known[index] === height) return;
    heights.set(
      Array.from({ length: Math.max(known.length, index + 1) }, (_, at) =>
        at === index ? height : (known[at] ?? 0),
      ),
    );
  };
  return { gesture, motion, measure };
}

type MoveRow = (from: number, to: number) => void;
