import { StyleSheet, Text, View } from 'react-native';
import { readableOn, useThemeContext, withAlpha } from '@/components/ui/theme';

export type DayLook = 'filled' | 'ring' | 'tinted' | 'marked' | 'faint' | 'plain';

/** The number of a day. */
export function DayCircle({ day, look, size }: { day: number; look: DayLook; size: number }) {
  const { colors } = useThemeContext();
  const { tint } = colors;
  const color = {
    filled: readableOn(tint),
    ring: tint,
    tinted: tint,
    marked: tint,
    faint: withAlpha(colors.textSecondary, 0x80),
    plain: colors.text,
  }[look];
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2 },
        look === 'filled' && { backgroundColor: tint },
        look === 'ring' && { borderWidth: 1.5, borderColor: tint },
        look === 'tinted' && { backgroundColor: withAlpha(tint, 0x22) },
      ]}
    >
      <Text
        allowFontScaling={false}
        style={[
          styles.number,
          size < 30 && styles.small,
          look !== 'plain' && look !== 'faint' && styles.strong,
          { color },
        ]}
      >
        {day}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 16, fontWeight: '500', fontVariant: ['tabular-nums'] },
  small: { fontSize: 14 },
  strong: { fontWeight: '600' },
});
