import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { chosenState } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { SubscriptionStats } from '@/domain/subscriptions/subscriptionStats';
import { formatMonth } from '@/domain/time/dateTexts';
import { selectionTick } from '@/platform/haptics';
import { Amount } from '../Amount';

interface Props {
  /** The oldest first. */
  months: SubscriptionStats['months'];
  currency: string;
}

/** A bar for each month, and the amount of the chosen one. */
export function MonthsCard({ months, currency }: Props) {
  const { locale } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const [selected, setSelected] = useState(months.length - 1);
  const most = Math.max(...months.map(({ spent }) => spent));
  const shown = months[selected];
  // Ink would hardly stand out in the dark.
  const loud = currentTheme === 'dark' ? colors.text : colors.button.ink;
  const heightOf = (spent: number) => (spent > 0 ? Math.max((spent / most) * TRACK, 4) : 2);
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      {shown ? (
        <View style={styles.head}>
          <Text style={[styles.month, { color: colors.text }]}>{formatMonth(shown.start, locale)}</Text>
          <Amount isExact amount={shown.spent} currency={currency} size={TEXT_SIZE.title} />
        </View>
      ) : null}
      <View style={styles.bars}>
        {months.map(({ start, spent }, place) => {
          const isSelected = place === selected;
          return (
            <Pressable
              key={start.getTime()}
              role="button"
              aria-label={formatMonth(start, locale)}
              {...chosenState(isSelected)}
              onPress={() => {
                if (isSelected) return;
                selectionTick();
                setSelected(place);
              }}
              style={styles.slot}
            >
              <View style={styles.track}>
                <View
                  style={[
                    styles.bar,
                    {
                      height: heightOf(spent),
                      backgroundColor: isSelected ? loud : withAlpha(colors.text, 0x26),
                    },
                  ]}
                />
              </View>
              <Text
                style={[
                  styles.number,
                  isSelected ? { color: colors.text, fontWeight: '700' } : { color: colors.textSecondary },
                ]}
              >
                {start.getMonth() + 1}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const TRACK = 140;

const styles = StyleSheet.create({
  card: { gap: SPACE.l, padding: SPACE.l, borderRadius: RADIUS.paper },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SPACE.m },
  month: { flexGrow: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
  bars: { flexDirection: 'row' },
  slot: { flex: 1, alignItems: 'center', gap: 6, borderRadius: 6, ...FOCUS_INSIDE },
  track: { height: TRACK, justifyContent: 'flex-end' },
  bar: { width: 14, borderRadius: 7 },
  number: { fontSize: TEXT_SIZE.tiny, fontVariant: ['tabular-nums'] },
});
