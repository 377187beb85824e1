import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lies over the whole screen, and comes and goes. The browser moves it by itself, so that the page rests. */
export function Breath({ color }: { color: string }) {
  const layer = useRef<View & HTMLElement>(null);
  useEffect(() => {
    const breath = layer.current?.animate([{ opacity: 0 }, { opacity: 0.3 }], {
      duration: 3500,
      easing: 'ease-in-out',
      direction: 'alternate',
      iterations: Number.POSITIVE_INFINITY,
    });
    return () => breath?.cancel();
  }, []);
  return <View ref={layer} style={[styles.layer, { backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none', opacity: 0 },
});
