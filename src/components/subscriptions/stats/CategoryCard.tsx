/*
 * Draws the cost per category as a ring and as a legend whose rows can be pressed, both
 * controlling one selection. The selection is a position in byCategory, and the same position
 * picks the colour, so segment, row and dot match. A chosen category is also described in a small
 * callout beside the ring. While amounts are hidden, the selection is ignored, the rows are
 * disabled and the percentages are left out.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Donut } from '@/components/ui/gauges';
import { chosenState } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { SubscriptionStats } from '@/domain/subscriptions/subscriptionStats';
import { selectionTick } from '@/platform/haptics';
import { useSubscriptionPrivacyStore } from '@/store/subscriptions/subscriptionPrivacy';
import { Amount } from '../Amount';
import { categoryKey } from '../subscriptionTexts';
import { categoryColor } from './categoryColors';
import { percentText } from './percentText';

interface Props {
  /**
   * windowTotal is the figure in the middle of the ring and the whole against which the
   * percentages are taken, so both values must cover the same span and currency.
   */
  stats: Pick<SubscriptionStats, 'byCategory' | 'windowTotal'>;
  currency: string;
}

/** What each category has cost, as a ring with its legend. */
export function CategoryCard({ stats: { byCategory, windowTotal }, currency }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isHidden = useSubscriptionPrivacyStore(({ amountsHidden }) => amountsHidden);
  // The last choice as it was made; drawing uses the checked value in selected instead.
  const [kept, setKept] = useState<number | null>(null);
  const isDark = currentTheme === 'dark';
  // Drops a choice that no longer fits. With nothing kept, index -1 finds no entry; a kept 3 finds
  // none either once only three categories remain. Since kept itself isn't cleared, the choice
  // returns when amounts are shown again.
  const selected = isHidden || !byCategory[kept ?? -1] ? null : kept;
  // Serves as the ring's track, as the background of the chosen row and as the dots' colour while
  // amounts are hidden, when the category colours would still give something away.
  const faint = withAlpha(colors.text, 0x14);
  // Ring, legend and the area around the ring all come through here, so each gives the same haptic
  // tick, also when null clears the choice.
  const select = (place: number | null) => {
    selectionTick();
    setKept(place);
  };
  // A category without a text key gets the label for uncategorized bills.
  const nameOf = (item: string | null) => t(categoryKey(item) ?? 'subscription.stats.uncategorized');
  // Compared with null and not tested for truth, because 0 is a valid position: the first
  // category.
  const chosen = selected === null ? undefined : byCategory[selected];
  // While something is chosen, an invisible Pressable fills the area around the ring and clears
  // the choice. It is drawn before the ring and so lies under it, leaving the segments their own
  // presses. It is kept out of the tab order and hidden from screen readers, as pressing the
  // chosen row again clears the choice too.
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <View style={styles.ring}>
        {chosen ? (
          <Pressable aria-hidden tabIndex={-1} onPress={() => select(null)} style={StyleSheet.absoluteFill} />
        ) : null}
        <Donut
          size={152}
          values={byCategory.map(({ amount }) => amount)}
          colors={byCategory.map((_, place) => categoryColor(place, isDark))}
          trackColor={faint}
          masked={isHidden}
          selectedIndex={selected}
          onSelect={isHidden ? undefined : select}
        >
          <Amount
            amount={windowTotal}
            // Without its digits it stands there alone.
            currency={isHidden ? '' : currency}
            size={24}
            room={ROOM_IN_RING}
          />
        </Donut>
        {chosen && selected !== null ? (
          <View style={styles.callout}>
            <View style={[styles.dot, { backgroundColor: categoryColor(selected, isDark) }]} />
            <Text style={[styles.small, { color: colors.text }]}>{nameOf(chosen.item)}</Text>
            <Amount
              amount={chosen.amount}
              currency={currency}
              size={TEXT_SIZE.body}
              room={ROOM_BESIDE_RING}
            />
            <Text style={[styles.small, { color: colors.textSecondary }]}>
              {percentText(chosen.amount, windowTotal)}
            </Text>
          </View>
        ) : null}
      </View>
      {byCategory.map(({ key, item, amount }, place) => (
        <Pressable
          key={key}
          role="button"
          {...chosenState(place === selected)}
          disabled={isHidden}
          onPress={() => select(place === selected ? null : place)}
          style={({ pressed }) => [
            styles.row,
            place === selected && { backgroundColor: faint },
            pressed && { opacity: 0.6 },
          ]}
        >
          <View style={[styles.dot, { backgroundColor: isHidden ? faint : categoryColor(place, isDark) }]} />
          <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {nameOf(item)}
          </Text>
          {isHidden ? null : (
            <Text style={[styles.small, { color: colors.textSecondary }]}>
              {percentText(amount, windowTotal)}
            </Text>
          )}
          <Amount amount={amount} currency={currency} size={TEXT_SIZE.body} style={styles.amount} />
        </Pressable>
      ))}
    </View>
  );
}

/** A little less than the hole is wide. */
const ROOM_IN_RING = 96;
/** Where the screen is narrow, the ring leaves no more beside it. */
const ROOM_BESIDE_RING = 68;

/**
 * The callout lies over the ring's area but takes no touches, so a press on it reaches what is
 * below. It is at most 76 wide, a little more than the 68 its amount is given. The amounts have a
 * minimum width and are aligned right, which keeps the column even for short figures.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: SPACE.m, borderRadius: RADIUS.paper },
  ring: { alignItems: 'center', paddingVertical: SPACE.s, marginBottom: SPACE.s },
  callout: {
    position: 'absolute',
    top: SPACE.s,
    right: SPACE.s,
    maxWidth: 76,
    alignItems: 'flex-end',
    gap: 2,
    pointerEvents: 'none',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 44,
    marginHorizontal: SPACE.s,
    paddingHorizontal: SPACE.s,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  name: { flex: 1, fontSize: TEXT_SIZE.body },
  small: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
  amount: { minWidth: 52, textAlign: 'right' },
});
