import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { useReduceMotion } from '@/components/ui/motion';
import { useWindowInsets } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { DRAWER_WIDTH } from './drawerLook';

/** Slides a panel in from the left edge over the darkened screen; a tap beside it closes it. */
export function DrawerLayer({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { animatedDrawerStyle, animatedBackdropStyle } = useArrival();
  const backgroundColor = currentTheme === 'dark' ? colors.card.background : '#FFFFFF';
  return (
    <ModalLayer
      visible
      animation="none"
      label={t('chat.conversation.other_conversations')}
      onRequestClose={onClose}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, animatedBackdropStyle]}>
        <Pressable
          style={StyleSheet.absoluteFill}
          role="button"
          aria-label={t('common.close')}
          onPress={onClose}
          testID="drawer-backdrop"
        />
      </Animated.View>
      <Animated.View style={[styles.panel, { backgroundColor }, animatedDrawerStyle]}>
        <Clear>{children}</Clear>
      </Animated.View>
    </ModalLayer>
  );
}

/** Keeps clear of the phone's bar above; what is below takes care of the one at the foot. */
function Clear({ children }: { children: ReactNode }) {
  const { top } = useWindowInsets();
  return <View style={[styles.room, { paddingTop: top + 10 }]}>{children}</View>;
}

function useArrival() {
  const still = useReduceMotion();
  const arrived = useSharedValue(still ? 1 : 0);
  useEffect(() => {
    arrived.set(withTiming(1, { duration: 250, easing: Easing.out(Easing.cubic) }));
  }, [arrived]);
  return {
    animatedDrawerStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: (arrived.value - 1) * DRAWER_WIDTH }],
    })),
    animatedBackdropStyle: useAnimatedStyle(() => ({ opacity: 0.35 * arrived.value })),
  };
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: '#000000' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: DRAWER_WIDTH,
    borderTopRightRadius: 24,
    borderBottomRightRadius: 24,
    boxShadow: '4px 0 24px rgba(0, 0, 0, 0.18)',
  },
  room: { flex: 1 },
});
