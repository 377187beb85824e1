import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tabStop } from '@/components/ui/keyboard';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

export interface ChipOption<T> {
  value: T;
  label: string;
  /** Of a dot before the label. */
  color?: string;
}

interface Props<T> {
  title: string;
  options: readonly ChipOption<T>[];
  value: T;
  onChange: (value: T) => void;
  /** Onto further lines; left out, one line that scrolls sideways. */
  wraps?: boolean;
}

const CHOSEN = {
  light: { color: '#292524', backgroundColor: 'rgba(87,83,78,0.12)', borderColor: 'rgba(87,83,78,0.28)' },
  dark: {
    color: '#E2E8F0',
    backgroundColor: 'rgba(148,163,184,0.18)',
    borderColor: 'rgba(148,163,184,0.36)',
  },
} as const;
const OTHER_TEXT = { light: '#57534E', dark: '#94A3B8' } as const;

/** One group of a filter panel, of which one option holds. */
export function OptionChips<T extends string | number | null>(props: Props<T>) {
  const { title, options, value, onChange, wraps = false } = props;
  const { colors, currentTheme } = useThemeContext();
  const { color: chosenText, ...chosen } = CHOSEN[currentTheme];
  const chips = options.map((option) => {
    const isChosen = option.value === value;
    return (
      <Pressable
        key={String(option.value)}
        accessibilityRole="radio"
        aria-checked={isChosen}
        {...tabStop(isChosen)}
        hitSlop={4}
        onPress={() => onChange(option.value)}
        style={({ pressed }) => [
          styles.chip,
          isChosen ? chosen : { borderColor: colors.card.border },
          pressed && styles.pressed,
        ]}
      >
        {option.color ? <View style={[styles.dot, { backgroundColor: option.color }]} /> : null}
        <Text
          numberOfLines={1}
          style={[styles.text, { color: isChosen ? chosenText : OTHER_TEXT[currentTheme] }]}
        >
          {option.label}
        </Text>
      </Pressable>
    );
  });
  return (
    <View style={styles.section}>
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      {wraps ? (
        <View role="radiogroup" aria-label={title} style={[styles.row, styles.wrapping]}>
          {chips}
        </View>
      ) : (
        <ScrollView
          horizontal
          role="radiogroup"
          aria-label={title}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.row}
        >
          {chips}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACE.s },
  title: { fontSize: TEXT_SIZE.small, fontWeight: '700' },
  row: { flexDirection: 'row', gap: SPACE.s },
  wrapping: { flexWrap: 'wrap' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 80,
    minHeight: 34,
    paddingHorizontal: SPACE.m,
    borderRadius: 17,
    borderWidth: 1,
  },
  pressed: { opacity: 0.7 },
  text: { fontSize: TEXT_SIZE.tiny, fontWeight: '500', maxWidth: 180 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
