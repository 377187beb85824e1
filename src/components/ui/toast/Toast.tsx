import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION, MOTION_EASING, springOf, useReduceMotion } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';
import { clock } from '@/platform/clock';
import { TOAST_GLYPHS, TOAST_SURFACES, type ToastType } from './toastLook';

export interface ToastProps {
  visible: boolean;
  title?: string;
  message?: string;
  type: ToastType;
  /** Milliseconds until it asks to be closed. */
  duration?: number;
  onClose: () => void;
  /** It was in view before, on another layer: it just stands there. */
  settled?: boolean;
}

/** A short notice at the top of the screen that leaves by itself, or with a swipe. */
export function Toast({
  visible,
  title = '',
  message = '',
  type,
  duration = 3000,
  onClose,
  settled = false,
}: ToastProps) {
  const { top } = useSafeAreaInsets();
  const { currentTheme } = useThemeContext();
  const { gesture, motion } = useToastMotion({ visible, duration, onClose, settled });
  if (!visible) return null;

  const surface = TOAST_SURFACES[currentTheme];
  const glyph = TOAST_GLYPHS[type];
  return (
    <View style={[styles.place, { top: top + 8 }]}>
      <GestureDetector gesture={gesture}>
        <Animated.View
          role={type === 'error' ? 'alert' : 'status'}
          aria-live={type === 'error' ? 'assertive' : 'polite'}
          testID={`toast-${type}`}
          style={[
            styles.card,
            { backgroundColor: surface.background, borderColor: surface.border, boxShadow: surface.shadow },
            motion,
          ]}
        >
          <Glyph family="rounded" name={glyph.name} size={20} color={glyph[currentTheme]} />
          <View style={styles.texts}>
            {title ? (
              <Text numberOfLines={2} style={[styles.title, { color: surface.text }]}>
                {title}
              </Text>
            ) : null}
            {message ? (
              <Text numberOfLines={3} style={[styles.message, { color: surface.text }]}>
                {message}
              </Text>
            ) : null}
          </View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/** How far and how fast a finger must go to send the card away. */
const FAR = 40;
const FAST_PER_SECOND = 350;
const OUT_OF_SIGHT = 220;

function useToastMotion({
  visible,
  duration,
  onClose,
  settled,
}: Pick<Required<ToastProps>, 'visible' | 'duration' | 'onClose' | 'settled'>) {
  const still = useReduceMotion();
  const opacity = useSharedValue(settled ? 1 : 0);
  const slide = useSharedValue(settled ? 0 : -100);
  const drag = useSharedValue(0);
  const [leaving, setLeaving] = useState(false);

  const arrive = useEffectEvent(() => {
    if (settled) return;
    const enter = { duration: MOTION_DURATION.enter, easing: MOTION_EASING.enter };
    drag.set(0);
    slide.set(still ? 0 : -100);
    opacity.set(0);
    slide.set(withTiming(0, enter));
    opacity.set(withTiming(1, enter));
  });
  useEffect(() => {
    if (visible) arrive();
  }, [visible]);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!visible || leaving) return;
    const timer = clock.setTimeout(() => close(), duration);
    return () => clock.clearTimeout(timer);
  }, [visible, leaving, duration]);

  const left = () => {
    setLeaving(false);
    onClose();
  };
  const gesture = Gesture.Pan()
    .activeOffsetY([-5, 5])
    .onUpdate((event) => {
      drag.set(event.translationY);
    })
    .onEnd((event) => {
      const leaves = Math.abs(event.translationY) > FAR || Math.abs(event.velocityY) > FAST_PER_SECOND;
      if (!leaves) {
        drag.set(withSpring(0, springOf(100, 8)));
        return;
      }
      const exit = { duration: MOTION_DURATION.exit, easing: MOTION_EASING.exit };
      const target = event.translationY < 0 ? -OUT_OF_SIGHT : OUT_OF_SIGHT;
      scheduleOnRN(setLeaving, true);
      opacity.set(withTiming(0, exit));
      drag.set(withTiming(target, exit, () => scheduleOnRN(left)));
    });

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: slide.value + drag.value }],
  }));
  return { gesture, motion };
}

const styles = StyleSheet.create({
  place: {
    pointerEvents: 'box-none',
    position: 'absolute',
    left: 20,
    right: 20,
    alignItems: 'center',
    zIndex: 1000,
  },
  card: {
    width: '100%',
    maxWidth: 420,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 13,
    borderRadius: 18,
    borderWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, fontWeight: '600', lineHeight: 20 },
  message: { fontSize: 13, lineHeight: 18, opacity: 0.72 },
});
