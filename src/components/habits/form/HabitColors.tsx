import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { tabStop } from '@/components/ui/keyboard';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { HABIT_COLORS, isHabitColor } from '@/domain/habits/habitForm';

/** A habit's colours to choose from; one that it has from elsewhere stands before them. */
export function HabitColors({ value, onChange }: { value: string; onChange: (color: string) => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { width } = useWindowDimensions();
  const isForeign = isHabitColor(value) && !HABIT_COLORS.includes(value);
  const offered = isForeign ? [value, ...HABIT_COLORS] : HABIT_COLORS;
  // A thirteenth would stand alone in a third row.
  const columns = isForeign && width >= 360 ? 7 : 6;
  const stop = Math.max(0, offered.indexOf(value));
  return (
    <View role="radiogroup" aria-label={t('habit_form.select_color')} style={styles.colors}>
      {offered.map((color, index) => {
        const selected = color === value;
        return (
          <View key={color} style={[styles.cell, { width: `${100 / columns}%` }]}>
            <Pressable
              role="radio"
              {...tabStop(index === stop)}
              aria-label={`${t('habit_form.select_color')} ${index + 1}`}
              aria-checked={selected}
              hitSlop={5}
              onPress={() => onChange(color)}
              style={({ pressed }) => [
                styles.ring,
                selected && { borderColor: colors.text },
                pressed && { opacity: 0.6 },
              ]}
            >
              <View style={[styles.swatch, { backgroundColor: color }]}>
                {selected ? <Glyph name="check" size={14} color="#FFFFFF" /> : null}
              </View>
            </Pressable>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACE.s, padding: SPACE.m },
  cell: { alignItems: 'center' },
  ring: { padding: 3, borderWidth: 2, borderColor: 'transparent', borderRadius: 21 },
  swatch: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
});
