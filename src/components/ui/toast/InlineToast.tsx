import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION, MOTION_EASING, useReduceMotion } from '@/components/ui/motion';
import { RADIUS, SPACE, type ThemeColors, useThemeContext, withAlpha } from '@/components/ui/theme';
import { clock } from '@/platform/clock';
import type { ToastType } from './toastLook';

interface InlineToastProps {
  visible: boolean;
  message: string;
  type: ToastType;
  /** Milliseconds until it asks to be closed. */
  duration?: number;
  onClose: () => void;
}

/** A short notice within a screen's own content; those of `useToast` lie over every screen. */
export function InlineToast({ visible, ...card }: InlineToastProps) {
  return visible ? <Card {...card} /> : null;
}

function Card({ message, type, duration = 3000, onClose }: Omit<InlineToastProps, 'visible'>) {
  const { colors, currentTheme } = useThemeContext();
  const still = useReduceMotion();
  const shown = useSharedValue(0);
  const close = useEffectEvent(onClose);
  const { glyph, colorOf } = LOOKS[type];
  const color = colorOf(colors);

  useEffect(() => {
    shown.set(withTiming(1, { duration: MOTION_DURATION.enter, easing: MOTION_EASING.enter }));
    const timer = clock.setTimeout(() => close(), duration);
    return () => clock.clearTimeout(timer);
  }, [duration, shown]);

  const arrival = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: still ? 0 : -ABOVE * (1 - shown.get()) }],
  }));
  return (
    <Animated.View
      role={type === 'error' ? 'alert' : 'status'}
      aria-live={type === 'error' ? 'assertive' : 'polite'}
      style={[
        styles.card,
        { borderColor: color, backgroundColor: currentTheme === 'dark' ? '#1C1C1EF5' : '#FFFFFFF5' },
        arrival,
      ]}
    >
      <View style={[styles.sign, { backgroundColor: withAlpha(color, 0x20) }]}>
        <Glyph name={glyph} size={16} color={color} />
      </View>
      <Text style={[styles.message, { color }]}>{message}</Text>
    </Animated.View>
  );
}

const ABOVE = 100;

const LOOKS = {
  success: { glyph: 'check-circle', colorOf: ({ status }: ThemeColors) => status.success },
  error: { glyph: 'exclamation-circle', colorOf: ({ status }: ThemeColors) => status.error },
  warning: { glyph: 'exclamation-triangle', colorOf: ({ status }: ThemeColors) => status.warning },
  info: { glyph: 'info-circle', colorOf: ({ button }: ThemeColors) => button.primary },
} as const satisfies Record<ToastType, object>;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.m,
    borderWidth: 1.5,
    borderRadius: RADIUS.card,
  },
  sign: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  message: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
});
