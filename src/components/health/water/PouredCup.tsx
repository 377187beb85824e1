import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { AnimatedGlassSvg } from './AnimatedGlassSvg';
import type { CupPreset } from './cups';
import { GlassSvg } from './GlassSvg';
import type { PourMotion } from './usePour';

interface Props {
  cup: CupPreset;
  index: number;
  isPouring: boolean;
  motion: PourMotion;
  onPress: (cup: CupPreset, index: number, place: View | null) => void;
}

/** One of the cups beside the glass. */
export function PouredCup({ cup, index, isPouring, motion, onPress }: Props) {
  const { colors } = useThemeContext();
  const place = useRef<View>(null);
  const size = { width: 40 + 5 * index, height: 46 + 4 * index };
  return (
    <Pressable
      role="button"
      onPress={() => onPress(cup, index, place.current)}
      style={({ pressed }) => [styles.cup, isPouring && styles.flying, pressed && styles.pressed]}
    >
      <View ref={place} collapsable={false} style={size}>
        {isPouring ? (
          <FlyingCup cup={cup} size={size} motion={motion} />
        ) : (
          <GlassSvg {...size} shape={cup.shape} fill={cup.frac} />
        )}
      </View>
      <Text style={[styles.amount, { color: colors.text }]}>{`${cup.ml} ml`}</Text>
    </Pressable>
  );
}

interface FlyingProps extends Pick<Props, 'cup' | 'motion'> {
  size: { width: number; height: number };
}

function FlyingCup({ cup: { shape, frac }, size, motion: { x, y, tilt, drained } }: FlyingProps) {
  const fill = useDerivedValue(() => frac * (1 - drained.get()));
  const flown = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { rotate: `${tilt.get()}deg` }],
  }));
  return (
    <Animated.View style={flown}>
      <AnimatedGlassSvg {...size} shape={shape} fillAnim={fill} hideCap />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cup: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, minHeight: TOUCH_HEIGHT, minWidth: 128 },
  flying: { zIndex: 1 },
  pressed: { opacity: 0.7 },
  amount: { fontSize: TEXT_SIZE.body, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
