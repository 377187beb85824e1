import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { placeOf, type SliderRange, valueAt } from './sliderRules';

export const THUMB = 24;

/** A slide that goes up or down is meant for the page. */
const SIDEWAYS = 4;
const UPRIGHT = 10;

interface SliderMotion {
  value: number;
  range: SliderRange;
  disabled: boolean;
  onChange?: ((value: number) => void) | undefined;
  onRelease?: ((value: number) => void) | undefined;
}

/** The thumb follows the finger on the second thread, however long the app takes to show each new value. */
export function useSlider({ value, range, disabled, onChange, onRelease }: SliderMotion) {
  const width = useSharedValue(0);
  const place = useSharedValue(placeOf(value, range));
  const told = useSharedValue(value);
  const isHeld = useRef(false);
  const [releases, setReleases] = useState(0);
  const { min, max } = range;

  // biome-ignore lint/correctness/useExhaustiveDependencies(releases): a value that was not kept goes back.
  useEffect(() => {
    if (isHeld.current) return;
    told.set(value);
    place.set(placeOf(value, { min, max }));
  }, [releases, value, min, max, told, place]);

  const begin = () => {
    isHeld.current = true;
  };
  const change = (next: number) => onChange?.(next);
  const release = (next: number) => {
    isHeld.current = false;
    setReleases((count) => count + 1);
    onRelease?.(next);
  };
  const follow = (x: number) => {
    'worklet';
    const next = valueAt((x - THUMB / 2) / width.get(), range);
    place.set(placeOf(next, range));
    if (next === told.get()) return;
    told.set(next);
    scheduleOnRN(change, next);
  };
  const drag = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-SIDEWAYS, SIDEWAYS])
    .failOffsetY([-UPRIGHT, UPRIGHT])
    .onStart(({ x }) => {
      scheduleOnRN(begin);
      follow(x);
    })
    .onUpdate(({ x }) => follow(x))
    .onEnd(() => scheduleOnRN(release, told.get()));
  const tap = Gesture.Tap()
    .enabled(!disabled)
    .onEnd(({ x }) => {
      follow(x);
      scheduleOnRN(release, told.get());
    });

  return {
    gesture: Gesture.Race(drag, tap),
    measure: ({ nativeEvent }: LayoutChangeEvent) => width.set(nativeEvent.layout.width - THUMB),
    filled: useAnimatedStyle(() => ({ transform: [{ translateX: (place.get() - 1) * width.get() }] })),
    thumb: useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * width.get() }] })),
  };
}
