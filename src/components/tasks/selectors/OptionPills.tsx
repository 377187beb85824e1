import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { tabStop } from '@/components/ui/keyboard';
import { readableOn, SCREEN_EDGE, SPACE, useInk } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';
import { LINE_TEXT_SIZE, pillColumns } from './pillGrid';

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
  /** In a line all have the same width; long words make two lines of it. */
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
  const ink = useInk();
  const isLine = layout === 'single-line';
  const hasChoice = options.some((option) => option.value === value);
  const labels = options.map((option) => t(option.label));
  const columns = pillColumns(labels, useWindowDimensions().width - BESIDE);
  return (
    <View
      accessibilityRole="radiogroup"
      aria-label={label}
      style={[styles.row, isLine ? styles.line : styles.wrapping]}
    >
      {options.map((option, place) => {
        const isChosen = option.value === value;
        const color = isChosen ? option.color : ink(option.color);
        return (
          <Pressable
            key={option.value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            {...tabStop(hasChoice ? isChosen : place === 0)}
            onPress={() => onChange(option.value)}
            style={({ pressed }) => [
              styles.pill,
              isLine ? [styles.equal, { flexBasis: `${80 / columns}%` }] : styles.free,
              { borderColor: color, backgroundColor: isChosen ? color : 'transparent' },
              pressed && styles.pressed,
            ]}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={[
                styles.text,
                isLine && styles.lineText,
                { color: isChosen ? readableOn(color) : color },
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

/** Of a line on a card, left and right of it. */
const BESIDE = 2 * (SCREEN_EDGE + SPACE.l);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrapping: { flexWrap: 'wrap', justifyContent: 'center', gap: SPACE.s },
  line: { flexWrap: 'wrap', columnGap: 3, rowGap: SPACE.s },
  pill: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 20,
  },
  free: { minWidth: 80, paddingHorizontal: SPACE.l },
  equal: { flexGrow: 1, flexShrink: 1, minWidth: 0, paddingHorizontal: SPACE.xs },
  pressed: { opacity: 0.7 },
  text: { fontSize: 14, fontWeight: '500' },
  lineText: { fontSize: LINE_TEXT_SIZE },
  chosenText: { fontWeight: '600' },
});
