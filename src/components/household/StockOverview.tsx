import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { chosenState } from '@/components/ui/keyboard';
import {
  FOCUS_INSIDE,
  RADIUS,
  SCREEN_EDGE,
  SPACE,
  sizeForWords,
  TEXT_SIZE,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';

interface StockCounter {
  label: string;
  value: number;
  /** Of a number above 0. */
  color?: string;
  isChosen: boolean;
  /** Left out where it would change nothing. */
  onPress?: () => void;
}

/** Shows only what it counts, or all again; `null` counts all. A press that would change nothing is no button. */
export function stockCounter<Urgency extends string>(
  figure: Pick<StockCounter, 'label' | 'value' | 'color'>,
  counted: Urgency | null,
  chosen: Urgency | null,
  choose: (urgency: Urgency | null) => void,
): StockCounter {
  const isChosen = counted !== null && counted === chosen;
  const isUseful = counted === null ? chosen !== null : isChosen || figure.value > 0;
  return {
    ...figure,
    isChosen,
    onPress: isUseful ? () => choose(isChosen ? null : counted) : undefined,
  };
}

/** How much is there and how much of it needs care; a press shows only that. */
export function StockOverview({ counters }: { counters: StockCounter[] }) {
  const { colors } = useThemeContext();
  const { width } = useWindowDimensions();
  const room = (width - 2 * SCREEN_EDGE) / counters.length - 2 * SPACE.xs;
  const labels = counters.map(({ label }) => label);
  const fontSize = sizeForWords(labels, room, TEXT_SIZE.tiny, 9.5);
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      {counters.map(({ label, value, color, isChosen, onPress }, place) => {
        const figure = (
          <>
            <Text style={[styles.value, { color: (value > 0 && color) || colors.text }]}>{value}</Text>
            <Text numberOfLines={2} style={[styles.label, { color: colors.textSecondary, fontSize }]}>
              {label}
            </Text>
          </>
        );
        const look = [styles.counter, { borderColor: colors.divider }, place > 0 && styles.divided];
        if (!onPress) {
          return (
            <View key={label} accessible style={look}>
              {figure}
            </View>
          );
        }
        return (
          <Pressable
            key={label}
            role="button"
            aria-label={`${label}: ${value}`}
            {...chosenState(isChosen)}
            onPress={onPress}
            style={({ pressed }) => [
              look,
              isChosen && { backgroundColor: withAlpha(colors.text, 0x0a) },
              pressed && { opacity: 0.6 },
            ]}
          >
            {figure}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: RADIUS.card, overflow: 'hidden' },
  counter: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: SPACE.m,
    paddingHorizontal: SPACE.xs,
    ...FOCUS_INSIDE,
  },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth },
  value: { fontSize: 22, fontWeight: '700', fontVariant: ['tabular-nums'] },
  label: { textAlign: 'center' },
});
