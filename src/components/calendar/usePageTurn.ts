import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface PageTurn {
  /** Names what is shown. */
  page: string;
  /** How much of the leaving page is still seen. */
  fadesTo: number;
  onTurn: (by: number) => void;
}

/** Lets a page leave with the finger, and the next one arrive from the other side. */
export function usePageTurn({ page, fadesTo, onTurn }: PageTurn) {
  const slide = useWindowDimensions().width * 0.3;
  const shift = useSharedValue(0);
  const opacity = useSharedValue(1);
  const arriving = useRef(0);

  const change = (by: number) => {
    arriving.current = by;
    onTurn(by);
  };
  const turn = (by: number) => {
    shift.set(withTiming(-by * slide, LEAVE));
    opacity.set(
      withTiming(fadesTo, LEAVE, (hasLeft) => {
        if (hasLeft) scheduleOnRN(change, by);
      }),
    );
  };

  const arrive = useEffectEvent(() => {
    const by = arriving.current;
    if (!by) return;
    arriving.current = 0;
    shift.set(withSequence(withTiming(by * slide, { duration: 0 }), withTiming(0, ARRIVE)));
    opacity.set(withTiming(1, ARRIVE));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is what the effect waits for
  useLayoutEffect(() => arrive(), [page]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: shift.get() }],
  }));
  return { turn, shift, style };
}

const LEAVE = { duration: 150 };
const ARRIVE = { duration: 200 };
