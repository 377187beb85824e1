import { Pressable, StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { tabStop } from '@/components/ui/keyboard';
import { SPACE, useThemeContext } from '@/components/ui/theme';

interface Swatch {
  id: string;
  color: string;
  /** Of its tick; white unless given. */
  tick?: string;
  /** Around a colour that the ground might swallow. */
  edge?: string;
}

interface Props {
  label: string;
  swatches: readonly Swatch[];
  value: string;
  onChange: (id: string) => void;
  columns?: number;
}

/** Colours of which one is chosen, in rows. */
export function ColorSwatches({ label, swatches, value, onChange, columns = 6 }: Props) {
  const { colors } = useThemeContext();
  const stop = Math.max(
    0,
    swatches.findIndex(({ id }) => id === value),
  );
  return (
    <View role="radiogroup" aria-label={label} style={styles.colors}>
      {swatches.map(({ id, color, tick = '#FFFFFF', edge }, index) => {
        const selected = id === value;
        return (
          <View key={id} style={[styles.cell, { width: `${100 / columns}%` }]}>
            <Pressable
              role="radio"
              {...tabStop(index === stop)}
              aria-label={`${label} ${index + 1}`}
              aria-checked={selected}
              hitSlop={5}
              onPress={() => onChange(id)}
              style={({ pressed }) => [
                styles.ring,
                selected && { borderColor: colors.text },
                pressed && { opacity: 0.6 },
              ]}
            >
              <View
                style={[
                  styles.swatch,
                  { backgroundColor: color },
                  edge && { borderWidth: 1, borderColor: edge },
                ]}
              >
                {selected ? <Glyph name="check" size={14} color={tick} /> : null}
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
