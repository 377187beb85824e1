import { memo, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { adjustable } from '@/components/ui/keyboard';
import { type RowSlots, useRowSlots, useSlottedRow } from '@/components/ui/list';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { type HealthCardId, readHealthCards } from '@/domain/health/healthCards';
import { CardRowText } from './CardRowText';

interface Props {
  ids: readonly HealthCardId[];
  onChange: (ids: readonly HealthCardId[]) => void;
}

/** The cards that are shown, to be moved by their handles and to be taken out. */
export function ShownCards({ ids, onChange }: Props) {
  const { colors } = useThemeContext();
  const slots = useRowSlots(ids);
  /** All rows are as high as the highest one. */
  const [pitch, setPitch] = useState(0);
  const measure = (height: number) => setPitch((last) => Math.max(last, height));
  useEffect(() => slots.pitch.set({ x: 0, y: pitch }), [slots, pitch]);
  const drop = (order: string[]) => {
    const isNew = order.length === ids.length && order.some((id, place) => id !== ids[place]);
    if (isNew) onChange(readHealthCards(order) ?? ids);
  };
  return (
    <View style={{ height: pitch * ids.length }}>
      {ids.map((id, place) => (
        <ShownCard
          key={id}
          id={id}
          place={place}
          slots={slots}
          height={pitch}
          onDrop={drop}
          onRemove={(removed) => onChange(ids.filter((other) => other !== removed))}
          onHeight={measure}
        />
      ))}
      {ids.slice(1).map((id, index) => (
        <View key={id} style={[styles.line, { top: (index + 1) * pitch, backgroundColor: colors.divider }]} />
      ))}
    </View>
  );
}

interface CardProps {
  id: HealthCardId;
  place: number;
  slots: RowSlots;
  height: number;
  onDrop: (ids: string[]) => void;
  onRemove: (id: HealthCardId) => void;
  onHeight: (height: number) => void;
}

const ShownCard = memo(function ShownCard(props: CardProps) {
  const { id, place, slots, height, onDrop, onRemove, onHeight } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { gesture, motion, step } = useSlottedRow(slots, { id, place, onDrop });
  const title = t(`health.cards.sections.${id}`);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.row, { minHeight: height, backgroundColor: colors.card.background }, motion]}
    >
      <GestureDetector gesture={gesture} touchAction="none" userSelect="none" enableContextMenu={false}>
        <View
          {...adjustable({
            label: `${t('health.cards_page.drag')}: ${title}`,
            value: place + 1,
            onStep: (by) => step(-by),
          })}
          hitSlop={{ top: 12, bottom: 12, left: 14, right: 8 }}
          style={styles.handle}
        >
          <Glyph family="rounded" name="reorder-three-outline" size={24} color={colors.textSecondary} />
        </View>
      </GestureDetector>
      <CardRowText id={id} />
      <Pressable
        role="button"
        aria-label={`${t('health.cards_page.remove')}: ${title}`}
        hitSlop={8}
        onPress={() => onRemove(id)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Glyph family="rounded" name="remove-circle-outline" size={24} color="#F87171" />
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
  },
  handle: { justifyContent: 'center', minHeight: 40 },
  pressed: { opacity: 0.6 },
  line: { position: 'absolute', left: 0, right: 0, height: StyleSheet.hairlineWidth },
});
