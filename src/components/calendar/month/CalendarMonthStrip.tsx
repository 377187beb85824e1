/*
 * Draws the half-year around a month as a row of six radio pills and lets a press or a sideways
 * swipe choose another month. Both go through the same function, which marks the month in local
 * state and then hands it to the parent. The row is derived anew from the marked month on each
 * render, so stepping past either end brings up the neighbouring six months.
 */
import { startTransition, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { tabStop } from '@/components/ui/keyboard';
import { RADIUS, readableOn, useThemeContext } from '@/components/ui/theme';
import { isSameMonth, monthOf, navigateToMonth } from '@/domain/calendar/months';
import { useDayNames } from '../useDayNames';
import { useSwipe } from '../useSwipe';

/**
 * Used twice: as the strip's own height here and as the height of the drawer in the month view, so
 * the two can't drift apart.
 */
export const STRIP_HEIGHT = 62;

interface Props {
  currentMonth: string;
  today: string;
  onSelectMonth: (month: string) => void;
}

/** The drawer above the month: the half-year around it. */
export function CalendarMonthStrip({ currentMonth, today, onSelectMonth }: Props) {
  const names = useDayNames();
  const { colors } = useThemeContext();
  /** The strip shows a choice at once, the grid follows. */
  const [chosen, setChosen] = useState({ month: currentMonth, over: currentMonth });
  const shown = chosen.over === currentMonth ? chosen.month : currentMonth;
  const choose = (month: string) => {
    setChosen({ month, over: currentMonth });
    // The local mark above is set outside the transition and renders at once. What the parent sets
    // in here has lower priority, so a quick second press needn't wait for the grid to render.
    startTransition(() => onSelectMonth(month));
  };
  // Steps from the month the strip shows, not from the parent's: a second swipe goes on from the
  // first even while the parent is still catching up.
  const swipe = useSwipe({ begins: 12, turns: 40, counts: 30 }, (by) => choose(navigateToMonth(shown, by)));
  // Goes back to January or July. August is month 8, (8 - 1) % 6 = 1, so one month back to July;
  // June gives 5 and leads to January.
  const first = navigateToMonth(shown, -((monthOf(shown) - 1) % 6));
  // Shown as text when it differs from the year of today, but read out as the group's label in
  // either case. The line keeps its height when blank, so the pills don't move.
  const year = shown.slice(0, 4);
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="none">
      <View style={styles.strip}>
        <Text allowFontScaling={false} style={[styles.year, { color: colors.textSecondary }]}>
          {year === today.slice(0, 4) ? '' : year}
        </Text>
        <View role="radiogroup" aria-label={year} style={styles.months}>
          {[0, 1, 2, 3, 4, 5].map((place) => {
            const month = navigateToMonth(first, place);
            const isShown = isSameMonth(month, shown);
            const isNow = isSameMonth(month, today);
            const color = isShown ? readableOn(colors.tint) : isNow ? colors.tint : colors.text;
            return (
              <Pressable
                key={month}
                role="radio"
                {...tabStop(isShown)}
                aria-label={names.wholeMonth(month)}
                aria-checked={isShown}
                hitSlop={{ top: 12, bottom: 10 }}
                onPress={() => choose(month)}
                style={({ pressed }) => [
                  styles.month,
                  { borderColor: isNow ? colors.tint : 'transparent' },
                  isShown && { backgroundColor: colors.tint, borderColor: colors.tint },
                  pressed && styles.pressed,
                ]}
              >
                <Text numberOfLines={1} allowFontScaling={false} style={[styles.name, { color }]}>
                  {names.shortMonth(monthOf(month))}
                </Text>
              </Pressable>
            );
          })}
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT, paddingTop: 6, paddingHorizontal: 10 },
  year: { height: 12, lineHeight: 12, fontSize: 11, fontWeight: '600', paddingLeft: 8 },
  months: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
  month: {
    minWidth: 36,
    height: 28,
    flexGrow: 1,
    marginHorizontal: 3,
    borderWidth: 1.5,
    borderRadius: RADIUS.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: 13, fontWeight: '600' },
  pressed: { opacity: 0.6 },
});
