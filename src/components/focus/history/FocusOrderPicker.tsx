import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { FOCUS_ORDERS } from '@/domain/focus/focusHistory';

export type FocusOrder = keyof typeof FOCUS_ORDERS;

interface Props {
  value: FocusOrder;
  onChange: (order: FocusOrder) => void;
}

/** Whether the last or the longest sessions come first. */
export function FocusOrderPicker({ value, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  return (
    <View role="radiogroup" style={styles.orders}>
      {ORDERS.map(({ order, label, icon }) => {
        const isChosen = order === value;
        const color = isChosen ? ink(colors.button.primary) : colors.textSecondary;
        return (
          <Pressable
            key={order}
            role="radio"
            {...tabStop(isChosen)}
            aria-checked={isChosen}
            hitSlop={8}
            onPress={() => onChange(order)}
            style={({ pressed }) => [
              styles.order,
              isChosen && { backgroundColor: withAlpha(color, 0x15) },
              pressed && { opacity: 0.6 },
            ]}
          >
            <Glyph name={icon} size={12} color={color} />
            <Text style={[styles.orderName, { color }]}>{t(label)}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const ORDERS = [
  { order: 'finishedAt', label: 'focus.history.sort_time', icon: 'clock-o' },
  { order: 'elapsedSec', label: 'focus.history.sort_duration', icon: 'hourglass-half' },
] as const;

const styles = StyleSheet.create({
  orders: { flexDirection: 'row', justifyContent: 'flex-end', gap: SPACE.xs },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: RADIUS.pill,
  },
  orderName: { fontSize: TEXT_SIZE.tiny, fontWeight: '600' },
});
