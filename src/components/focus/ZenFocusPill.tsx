import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { runningTime } from '@/domain/time';
import { useFocusStore } from '@/store/focus/focus';

/** Shows a timer that runs or rests, and leads back to it. */
export function ZenFocusPill() {
  const isShown = useFocusStore(({ timerState }) => timerState === 'running' || timerState === 'paused');
  return isShown ? (
    <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(150)}>
      <Pill />
    </Animated.View>
  ) : null;
}

function Pill() {
  const { t } = useLocalization();
  const router = useRouter();
  const { colors, currentTheme } = useThemeContext();
  const isPaused = useFocusStore(({ timerState }) => timerState === 'paused');
  const timeLeft = useFocusStore((state) => state.timeLeft);
  const isDark = currentTheme === 'dark';
  return (
    <Pressable
      role="button"
      onPress={() => router.push('/deep-focus')}
      style={({ pressed }) => [
        styles.pill,
        { backgroundColor: isDark ? 'rgba(255, 255, 255, 0.1)' : 'rgba(255, 255, 255, 0.7)' },
        pressed && { opacity: 0.7 },
      ]}
    >
      <DoodleIcon name="clock" size={20} dark={isDark} />
      <Text style={[styles.label, { color: colors.text }]}>
        {t(isPaused ? 'focus.zen_paused' : 'focus.focusing')}
      </Text>
      <Text style={[styles.time, { color: colors.text }]}>{runningTime(timeLeft)}</Text>
      <Glyph family="rounded" name="chevron-forward" size={14} color={colors.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.pill,
  },
  label: { fontSize: 13, fontWeight: '500' },
  time: { fontSize: 14, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
