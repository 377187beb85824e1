import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Rect } from 'react-native-svg';
import { GLASS_HEIGHT, GLASS_WIDTH, type GlassShape, SHAPE_TUMBLER } from './cups';
import { GlassBox, Inside, Outline, Streaks } from './GlassSvg';

interface Props {
  width: number;
  height: number;
  /** From 0 to 1. */
  fillAnim: SharedValue<number>;
  shape?: GlassShape;
  hideCap?: boolean;
}

/**
 * A glass whose water rises and falls. Its pictures stay as they are: a window moves over a full glass, and the glass
 * moves back by as much, so that nothing is drawn anew on the way.
 */
export function AnimatedGlassSvg({ width, height, fillAnim, shape = SHAPE_TUMBLER, hideCap }: Props) {
  const size = { width, height };
  const { top, bottom } = shape;
  const scale = height / GLASS_HEIGHT;
  const window = useAnimatedStyle(() => {
    const share = Math.min(1, Math.max(0, fillAnim.get()));
    return { transform: [{ translateY: (bottom - (bottom - top) * share) * scale }] };
  });
  const glass = useAnimatedStyle(() => {
    const share = Math.min(1, Math.max(0, fillAnim.get()));
    return { transform: [{ translateY: -(bottom - (bottom - top) * share) * scale }] };
  });
  return (
    <View style={size}>
      <GlassBox {...size}>
        {(id) => (
          <Inside id={id} shape={shape}>
            <Rect width={GLASS_WIDTH} height={GLASS_HEIGHT} fill={`url(#sheen${id})`} />
          </Inside>
        )}
      </GlassBox>
      <View style={styles.layer}>
        <Animated.View style={[styles.layer, window]}>
          <Animated.View style={glass}>
            <GlassBox {...size}>
              {(id) => (
                <Inside id={id} shape={shape}>
                  <Rect width={GLASS_WIDTH} height={GLASS_HEIGHT} fill={`url(#water${id})`} />
                </Inside>
              )}
            </GlassBox>
          </Animated.View>
          <View style={[styles.surface, { height: 2.5 * scale }]} />
        </Animated.View>
      </View>
      <View style={styles.layer}>
        <GlassBox {...size}>
          {(id) => (
            <>
              <Inside id={id} shape={shape}>
                <Streaks />
              </Inside>
              <Outline shape={shape} hideCap={hideCap} />
            </>
          )}
        </GlassBox>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  /** Inside of every cup, at whatever level. */
  surface: {
    position: 'absolute',
    top: 0,
    left: '23%',
    right: '23%',
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.55)',
  },
});
