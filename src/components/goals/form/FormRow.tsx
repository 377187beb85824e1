import { Pressable, StyleSheet, Text, View } from 'react-native';
import { habitPaperStyles } from '@/components/ui/form';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface Props {
  icon: RoundedGlyph;
  label: string;
  value: string;
  /** Of a row that folds out its options. */
  isOpen?: boolean;
  onPress: () => void;
  /** Takes the value away without opening anything; its label is for screen readers. */
  clear?: { label: string; onPress: () => void };
}

/** A choice of a form in one row: what it is about and what was chosen. */
export function FormRow({ icon, label, value, isOpen, onPress, clear }: Props) {
  const { colors } = useThemeContext();
  const arrow = isOpen === undefined ? 'chevron-forward' : isOpen ? 'chevron-up' : 'chevron-down';
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={`${label}: ${value}`}
        onPress={onPress}
        style={({ pressed }) => [habitPaperStyles.row, styles.main, pressed && { opacity: 0.6 }]}
      >
        <Glyph family="rounded" name={icon} size={20} color={colors.textSecondary} />
        <View style={styles.words}>
          <Text style={[habitPaperStyles.rowLabel, { color: colors.text }]}>{label}</Text>
          <Text numberOfLines={1} style={[styles.value, { color: colors.textSecondary }]}>
            {value}
          </Text>
        </View>
        {clear ? null : <Glyph family="rounded" name={arrow} size={16} color={colors.textSecondary} />}
      </Pressable>
      {clear ? (
        <Pressable role="button" aria-label={clear.label} onPress={clear.onPress} style={styles.clear}>
          <Glyph family="rounded" name="close-circle" size={20} color={colors.textSecondary} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  main: { flex: 1 },
  // On a narrow phone the value goes below its label.
  words: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: SPACE.m,
  },
  value: { maxWidth: '100%', marginLeft: 'auto', fontSize: TEXT_SIZE.body },
  clear: {
    width: TOUCH_HEIGHT,
    height: TOUCH_HEIGHT,
    marginRight: SPACE.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
