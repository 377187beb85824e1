/*
 * Draws a pressable block that stands in for the events a column has no room for, showing their
 * number as `+3` and reading it out in words. Its place comes ready-made from the side-by-side
 * layout.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { PlacedRest } from '@/domain/calendar/sideBySide';

interface Props {
  /**
   * `top` and `height` are points, `left` and `width` shares of the column: a left of 0.75 becomes
   * 75%.
   */
  place: PlacedRest;
  /**
   * Already bound to its day by the caller; left out, a press does nothing.
   */
  onPress?: () => void;
}

/** How many more tasks there are at this time; a press opens their day. */
export function RestBlock({ place: { count, top, height, left, width }, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={t('calendar.more_tasks', { count })}
      onPress={onPress}
      style={({ pressed }) => [
        styles.block,
        { top, height, left: `${left * 100}%`, width: `${width * 100}%` },
        { backgroundColor: withAlpha(colors.text, 0x14) },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text numberOfLines={1} allowFontScaling={false} style={[styles.count, { color: colors.text }]}>
        {`+${count}`}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute', alignItems: 'center', paddingTop: 2, borderRadius: 5, ...FOCUS_INSIDE },
  count: { fontSize: 11, lineHeight: 15, fontWeight: '600' },
});
