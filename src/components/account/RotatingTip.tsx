import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { clock } from '@/platform/clock';

const SHOWN_MS = 3000;
const FADE = { duration: 300 };

/** One of several texts at a time, begun with any of them. */
export function RotatingTip({ tips }: { tips: readonly string[] }) {
  const [shown, setShown] = useState(() => Math.floor(Math.random() * tips.length));
  const opacity = useSharedValue(1);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.value }));

  useEffect(() => {
    if (tips.length < 2) return;
    let swap: ReturnType<typeof clock.setTimeout> | null = null;
    const rotation = clock.setInterval(() => {
      opacity.set(withTiming(0, FADE));
      swap = clock.setTimeout(() => {
        setShown((last) => anotherIndex(last, tips.length));
        opacity.set(withTiming(1, FADE));
      }, FADE.duration);
    }, SHOWN_MS);
    return () => {
      clock.clearInterval(rotation);
      clock.clearTimeout(swap);
    };
  }, [tips.length, opacity]);

  return <Animated.Text style={[styles.tip, faded]}>{tips[shown]}</Animated.Text>;
}

const anotherIndex = (last: number, count: number) =>
  (last + 1 + Math.floor(Math.random() * (count - 1))) % count;

const styles = StyleSheet.create({
  tip: {
    minHeight: 90,
    fontSize: 20,
    lineHeight: 30,
    fontStyle: 'italic',
    textAlign: 'center',
    color: '#9CA3AF',
  },
});
