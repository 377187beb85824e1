import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { tabStop } from '@/components/ui/keyboard';
import { fittingSize, SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';

export interface PillOption<T> {
  value: T;
  label: MessageKey;
  color: string;
}

interface Props<T> {
  /** What is chosen here, for screen readers. */
  label: string;
  options: readonly PillOption<T>[];
  value: T | null | undefined;
  /** Also of the one that is chosen already. */
  onChange: (value: T) => void;
  /** In a single line all have the same width. */
  layout?: 'auto' | 'single-line';
}

/** One of a few, each in its own colour. */
export function OptionPills<T extends string>({
  label,
  options,
  value,
  onChange,
  layout = 'auto',
}: Props<T>) {
  const { t } = useLocalization();
  const isLine = layout === 'single-line';
  const hasChoice = options.some((option) => option.value === value);
  const room = 1.2 * ((useWindowDimensions().width - BESIDE) / options.length - BORDERS);
  // One size for all of them, so that the longest fits in a browser, too.
  const sizes = options.map((option) => fittingSize(t(option.label), room, USUAL_SIZE, 9.5));
  const fontSize = isLine ? Math.min(...sizes) : USUAL_SIZE;
  return (
    <View
      accessibilityRole="radiogroup"
      aria-label={label}
      style={[styles.row, isLine ? styles.line : styles.wrapping]}
    >
      {options.map((option, place) => {
        const isChosen = option.value === value;
        return (
          <Pressable
            key={option.value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            {...tabStop(hasChoice ? isChosen : place === 0)}
            onPress={() => onChange(option.value)}
            style={({ pressed }) => [
              styles.pill,
              isLine ? styles.equal : styles.free,
              { borderColor: option.color, backgroundColor: isChosen ? option.color : 'transparent' },
              pressed && styles.pressed,
            ]}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={[
                styles.text,
                { fontSize },
                { color: isChosen ? '#FFFFFF' : option.color },
                isChosen && styles.chosenText,
              ]}
            >
              {t(option.label)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const USUAL_SIZE = 14;
/** Of a line on a card, left and right of it. */
const BESIDE = 2 * (SCREEN_EDGE + SPACE.l);
/** What lies between two labels. */
const BORDERS = 14;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrapping: { flexWrap: 'wrap', gap: SPACE.s },
  line: { gap: 3 },
  pill: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 20,
  },
  free: { minWidth: 80, paddingHorizontal: SPACE.l },
  equal: { flex: 1, minWidth: 0, paddingHorizontal: SPACE.xs },
  pressed: { opacity: 0.7 },
  text: { fontWeight: '500' },
  chosenText: { fontWeight: '600' },
});
