import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type MaterialGlyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, useThemeContext } from '@/components/ui/theme';

/** One thing of a batch. */
export interface BatchRow {
  look: { icon: MaterialGlyph; color: string };
  name: string;
  /** The parts that apply. */
  details: (string | false | undefined)[];
  /** Undefined for an entry that doesn't say, which shows as failed but isn't named among the failed. */
  success?: boolean;
  onPress?: () => void;
}

export function BatchCardRow({
  look,
  name,
  details,
  success,
  onPress,
  isFirst,
  isColored,
}: BatchRow & { isFirst: boolean; isColored: boolean }) {
  const { colors } = useThemeContext();
  const { success: good, error: bad } = colors.status;
  const about = details.filter(Boolean).join(' • ');
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        FOCUS_INSIDE,
        !isFirst && [styles.line, { borderTopColor: colors.divider }],
        pressed && styles.pressed,
      ]}
    >
      <Glyph family="material" name={look.icon} size={16} color={look.color} />
      <View style={styles.column}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {name}
        </Text>
        {about ? (
          <Text
            numberOfLines={1}
            style={[styles.details, { color: isColored && !success ? bad : colors.textSecondary }]}
          >
            {about}
          </Text>
        ) : null}
      </View>
      <Glyph family="rounded" name={success ? 'checkmark' : 'close'} size={16} color={success ? good : bad} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  pressed: { opacity: 0.7 },
  column: { flex: 1 },
  name: { fontSize: 14, fontWeight: '500' },
  details: { fontSize: 12 },
});
