import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { MOTION_DURATION, MOTION_EASING, useReduceMotion } from '@/components/ui/motion';
import { AboveKeyboard, useWindowInsets } from '@/components/ui/screen';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { ModalLayer } from './ModalLayer';

export interface BottomSheetProps {
  /** What a screen reader calls the sheet when it opens. */
  label: string;
  /** The way out beside the sheet; the back key and Escape take it, too. */
  closeLabel: string;
  onClose: () => void;
  children: ReactNode;
}

/**
 * A sheet that slides up from the foot of the window and rises with the keyboard. It is open as long as it is mounted.
 * In a low window it leaves less room: let the part shrink that can scroll.
 */
export function BottomSheet({ label, closeLabel, onClose, children }: BottomSheetProps) {
  const { colors } = useThemeContext();
  const { top, bottom } = useWindowInsets();
  const backgroundColor = colors.card.background;
  return (
    <ModalLayer visible label={label} onRequestClose={onClose}>
      <View style={styles.dimmed}>
        <AboveKeyboard>
          <View style={[styles.room, { paddingTop: top + SPACE.xl }]}>
            <Animated.View style={[styles.sheet, { backgroundColor }, useArrival()]}>
              {children}
              {/* The sheet goes on below the phone's bar. */}
              <View style={[styles.foot, { height: bottom, bottom: -bottom, backgroundColor }]} />
            </Animated.View>
            {/* Behind the sheet, but after it for those who go from one thing to the next. */}
            <Pressable
              role="button"
              aria-label={closeLabel}
              onPress={onClose}
              style={StyleSheet.absoluteFill}
            />
          </View>
        </AboveKeyboard>
      </View>
    </ModalLayer>
  );
}

function useArrival() {
  const still = useReduceMotion();
  const shown = useSharedValue(still ? 1 : 0);
  useEffect(() => {
    shown.set(withTiming(1, { duration: MOTION_DURATION.enter, easing: MOTION_EASING.enter }));
  }, [shown]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: `${100 - 100 * shown.value}%` }] }));
}

const styles = StyleSheet.create({
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  room: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    zIndex: 1,
    flexShrink: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingBottom: SPACE.l,
    borderTopLeftRadius: RADIUS.paper,
    borderTopRightRadius: RADIUS.paper,
  },
  foot: { position: 'absolute', left: 0, right: 0 },
});
