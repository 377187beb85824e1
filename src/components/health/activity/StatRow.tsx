import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { ActivityMetricItem } from '@/domain/health/activitySections';

interface Props extends Omit<ActivityMetricItem, 'icon'> {
  icon: RoundedGlyph;
  /** Left out, the figure leads nowhere. */
  onPress?: () => void;
}

/** One figure with its name. */
export function StatRow({ icon, color, label, value, unit, onPress }: Props) {
  const { colors } = useThemeContext();
  const quiet = { color: colors.textSecondary };
  const content = (
    <>
      <View style={[styles.badge, { backgroundColor: withAlpha(color, 0x22) }]}>
        <Glyph family="rounded" name={icon} size={15} color={color} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.label, quiet]}>{label}</Text>
        <Text numberOfLines={2} adjustsFontSizeToFit style={[styles.value, { color: colors.text }]}>
          {value.replace(/(?<=\d) /g, HELD)}
          {unit ? <Text style={[styles.label, quiet]}>{` ${unit}`}</Text> : null}
        </Text>
      </View>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      role="button"
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.7 }]}
    >
      {content}
    </Pressable>
  );
}

/** A space at which no line breaks, between a figure and its unit. */
const HELD = '\u00a0';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  label: { fontSize: TEXT_SIZE.tiny, fontWeight: '400' },
  value: { fontSize: TEXT_SIZE.body, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
