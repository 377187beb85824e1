/*
 * Draws upcoming charges as service logos above a time axis, with a label for each week below it.
 * The layout runs in two passes: the first render measures the available width, and only then does
 * renewalMarkers place the bills, giving each an x, a size and a lane. Lanes stack upwards, and a
 * stem joins each logo to its dot on the axis. Pressing a logo hands its bill to the parent.
 */
import { memo, useDeferredValue, useMemo, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { RAIL_DAYS, renewalMarkers } from '@/domain/subscriptions/renewalRail';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import { formatNumericDay } from '@/domain/time/dateTexts';
import { clock } from '@/platform/clock';
import { ServiceLogo } from '../ServiceLogo';

interface Props {
  subscriptions: readonly TrackedSubscription[];
  displayCurrency: string;
  /**
   * Receives the same item object that the marker carries.
   */
  onPressItem: (item: TrackedSubscription) => void;
}

/** The charges of the next month on a line from today on; nothing while none comes. */
export const RenewalRail = memo(function RenewalRail({ subscriptions, displayCurrency, onPressItem }: Props) {
  const { colors } = useThemeContext();
  // Zero means not yet measured; onLayout sets the rounded width, so changes of a fraction of a
  // unit mostly cause no new placing.
  const [width, setWidth] = useState(0);
  const { locale } = useLocalization();
  // The initializer runs once per mount, so the labels keep the day on which the rail was mounted.
  // The screen mounts the rail anew when its day changes.
  const [ticks] = useState(() => tickLabels(locale));
  // Placing is skipped while the width is 0, as there is no line yet to place anything on.
  const markers = useMemo(
    () => (width > 0 ? renewalMarkers(subscriptions, displayCurrency, width) : []),
    [subscriptions, displayCurrency, width],
  );
  // They fade in one after the other, so React may take its time with them.
  const drawn = useDeferredValue(markers);
  // The width test matters: without it the first render would return null, onLayout would never
  // fire and the rail could never appear. It stands below the hooks because they must run in every
  // render.
  if (width > 0 && markers.length === 0) return null;
  // Makes room for the highest lane in use, and for one lane while there are no markers. Lanes 0
  // and 1 give 2 * 42 + 10 = 94; no markers give 52. It counts the current markers and not the
  // deferred ones, so the height may change slightly before the logos do.
  const height = Math.max(1, ...markers.map(({ lane }) => lane + 1)) * LANE + FOOT;
  // Gives the vertical middle of a lane, measured from the top. At a height of 94, lane 0 lies at
  // 94 - 10 - 21 = 63 and lane 1 at 21.
  const centreOf = (lane: number) => height - FOOT - LANE * lane - LANE / 2;
  // Stems are drawn before the logos so that they pass behind them. Each logo waits 35 ms longer
  // than the one before: the third starts at 70 ms and is fully visible at 330 ms.
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <View onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))} style={{ height }}>
        {drawn.map(({ item, x, lane }) => (
          <View
            key={`stem ${item.id}`}
            style={[
              styles.stem,
              { left: x, top: centreOf(lane), height: height - centreOf(lane) },
              { backgroundColor: withAlpha(colors.text, 0x26) },
            ]}
          />
        ))}
        {drawn.map(({ item, size, x, lane }, place) => (
          <Animated.View
            key={item.clientId ?? item.id}
            entering={FadeIn.duration(260).delay(35 * place)}
            style={[styles.marker, { left: x - size / 2, top: centreOf(lane) - size / 2 }]}
          >
            <Pressable
              role="button"
              aria-label={item.name}
              hitSlop={4}
              onPress={() => onPressItem(item)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <ServiceLogo name={item.name} logoUrl={item.logoUrl} size={size} />
            </Pressable>
          </Animated.View>
        ))}
      </View>
      <View style={[styles.axis, { backgroundColor: withAlpha(colors.text, 0x26) }]}>
        {drawn.map(({ item, x }) => (
          <View
            key={item.clientId ?? item.id}
            style={[styles.dot, { left: x - 2.5, backgroundColor: colors.textSecondary }]}
          />
        ))}
        <View style={[styles.today, { backgroundColor: colors.text }]} />
      </View>
      <View style={styles.ticks}>
        {ticks.map((label, week) => (
          <Text
            key={label}
            numberOfLines={1}
            style={
              week === 0
                ? [styles.tick, styles.firstTick, { color: colors.text }]
                : [styles.tick, { left: `${(100 * 7 * week) / RAIL_DAYS}%`, color: colors.textSecondary }]
            }
          >
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
});

/** Today, and the same day of the next weeks. */
function tickLabels(locale: string): string[] {
  // One entry per week, so the index used for placing a label is also its number of weeks from
  // today.
  return [0, 7, 14, 21, 28].map((days) => {
    // A new Date for each entry, because setDate changes the object it is called on.
    const day = new Date(clock.now());
    // setDate carries over the end of a month: the 30th of January plus 7 becomes the 6th of
    // February. Counting calendar days also keeps the labels right across a clock change.
    day.setDate(day.getDate() + days);
    return formatNumericDay(day, locale);
  });
}

/**
 * The height of one lane.
 */
const LANE = 42;
/**
 * The space between the lowest lane and the axis, crossed by the stems.
 */
const FOOT = 10;
/**
 * The width of a week's label; half of it is taken back as a negative margin, which centres the
 * label on its day. The first label starts at the left edge instead, so it isn't cut off.
 */
const TICK = 48;

/**
 * The dots are 5 wide and are placed at x - 2.5, so their middle lies under the stem. The mark for
 * today is larger and sits at the start of the axis.
 */
const styles = StyleSheet.create({
  card: { padding: SPACE.l, borderRadius: RADIUS.paper },
  marker: { position: 'absolute' },
  stem: { position: 'absolute', width: 1 },
  pressed: { opacity: 0.6, transform: [{ scale: 0.94 }] },
  axis: { height: 2 * StyleSheet.hairlineWidth },
  today: { position: 'absolute', left: 0, top: -3.5, width: 7, height: 7, borderRadius: 3.5 },
  dot: { position: 'absolute', top: -2.5, width: 5, height: 5, borderRadius: 2.5 },
  ticks: { height: 16, marginTop: SPACE.s },
  tick: {
    position: 'absolute',
    width: TICK,
    marginLeft: -TICK / 2,
    fontSize: 11,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
  firstTick: { left: 0, marginLeft: 0, fontWeight: '600', textAlign: 'left' },
});
