import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MOTION_DURATION, useReduceMotion } from '@/components/ui/motion';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { websocketService } from '@/services/socket/websocketService';
import { useConnectionLost } from './useConnectionLost';

/** Says that the live connection is being sought; a press seeks it at once. */
export function ConnectionStatusBar() {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isStill = useReduceMotion();
  if (!useConnectionLost()) return null;
  return (
    <Animated.View
      entering={isStill ? undefined : FadeIn.duration(MOTION_DURATION.enter)}
      exiting={isStill ? undefined : FadeOut.duration(MOTION_DURATION.exit)}
      style={styles.row}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLiveRegion="polite"
        accessibilityLabel={t('chat.ux.reconnecting')}
        accessibilityHint={t('chat.ux.reconnect_hint')}
        hitSlop={8}
        onPress={() => websocketService.ensureConnected()}
        style={[styles.pill, { backgroundColor: BACKGROUND[currentTheme] }]}
      >
        <View style={[styles.dot, { backgroundColor: colors.status.warning }]} />
        <Text maxFontSizeMultiplier={1.3} style={[styles.text, { color: colors.textSecondary }]}>
          {t('chat.ux.reconnecting')}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

/** A touch darker, or lighter, than the chat: messages may lie behind it. */
const BACKGROUND = { light: '#E9EAEC', dark: '#242A38' };

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingBottom: SPACE.s, pointerEvents: 'box-none' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: SPACE.m,
    paddingVertical: 5,
    borderRadius: RADIUS.pill,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  text: { fontSize: TEXT_SIZE.tiny, fontWeight: '500' },
});
