/*
 * Draws a horizontally scrolling row of pills, followed by whatever children the caller adds after
 * them. The parent owns the choice: it passes isChosen in for each pill, and a press hands that
 * pill's value back through the shared onPress. Nothing is stored here, so a pill changes its look
 * once the parent draws again with new props.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { chosenState } from '@/components/ui/keyboard';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';

interface PillProps<Value> {
  value: Value;
  label: string;
  /**
   * Follows the label only when above zero: "Tea" with 3 reads "Tea 3", with 0 just "Tea".
   */
  count: number;
  isChosen: boolean;
  /** The same for all of them, so that a change of one leaves the others as they are. */
  onPress: (value: Value) => void;
}

interface Props<Value> extends Pick<PillProps<Value>, 'onPress'> {
  /**
   * React takes key for itself and does not hand it to a component, so it is split off before the
   * rest is spread onto the pill.
   */
  pills: (Omit<PillProps<Value>, 'onPress'> & { key: string | number })[];
  children?: ReactNode;
}

/** Categories side by side; a press shows only what is in one. */
export function StockPills<Value>({ pills, onPress, children }: Props<Value>) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.pills}
    >
      {pills.map(({ key, ...pill }) => (
        <Pill key={key} {...pill} onPress={onPress} />
      ))}
      {children}
    </ScrollView>
  );
}

/**
 * memo compares props one by one, so a pill is skipped while its value, label, count, choice and
 * onPress are the same. It would also lose the type parameter, which the cast at the end puts
 * back. The hitSlop of 4 lets a pill 36 high take presses over up to 44.
 */
const Pill = memo(function Pill<Value>({ value, label, count, isChosen, onPress }: PillProps<Value>) {
  const { colors } = useThemeContext();
  const { ink } = colors.button;
  return (
    <Pressable
      role="button"
      {...chosenState(isChosen)}
      hitSlop={4}
      onPress={() => onPress(value)}
      style={({ pressed }) => [
        styles.pill,
        { backgroundColor: isChosen ? ink : withAlpha(colors.text, 0x0f) },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Text numberOfLines={1} style={[styles.text, { color: isChosen ? '#FFFFFF' : colors.text }]}>
        {count > 0 ? `${label} ${count}` : label}
      </Text>
    </Pressable>
  );
}) as <Value>(props: PillProps<Value>) => ReactNode;

/**
 * The negative margin of row and the padding of pills cancel out: inside a parent padded by
 * SCREEN_EDGE, the first pill starts level with the rest of the page, yet scrolled pills run to
 * the edge.
 */
const styles = StyleSheet.create({
  // The row goes on to the edges of the screen.
  row: { marginHorizontal: -SCREEN_EDGE },
  pills: { alignItems: 'center', gap: SPACE.s, paddingHorizontal: SCREEN_EDGE, paddingVertical: SPACE.xs },
  pill: {
    maxWidth: 200,
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: SPACE.m + 2,
    borderRadius: RADIUS.pill,
  },
  text: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
