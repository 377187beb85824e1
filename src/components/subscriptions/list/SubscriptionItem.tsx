/*
 * Draws one row of the bill list, with the logo and name on the left and the price and next date
 * on the right. Neighbouring rows form one card: only the first and last get rounded corners, and
 * a divider separates the rest. Inactive bills are paler and carry a pause badge. The price and
 * date are small components of their own, and the price follows the privacy store directly, so
 * hiding amounts reaches it without new props for the row.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import { safeDaysUntilBilling, URGENT_DAYS } from '@/domain/subscriptions/billingDates';
import { formatNextCharge, formatShortDate } from '@/domain/subscriptions/chargeLabels';
import { formatPrice, getCurrencyDisplay, MASKED_AMOUNT } from '@/domain/subscriptions/currencies';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import { readDate } from '@/domain/time/wallTime';
import { useSubscriptionPrivacyStore } from '@/store/subscriptions/subscriptionPrivacy';
import { ServiceLogo } from '../ServiceLogo';
import { categoryKey } from '../subscriptionTexts';

interface Props {
  item: TrackedSubscription;
  /**
   * Should keep its identity between renders, or the memo around the row has no effect; the list
   * passes a function defined at module level.
   */
  onPress: (item: TrackedSubscription) => void;
  /** Of its group, whose rows look like one card. */
  isFirst?: boolean;
  /**
   * Both flags default to true, so a row used alone is rounded on all four corners and has no
   * divider. A row in the middle of a group needs both set to false.
   */
  isLast?: boolean;
}

/** One bill of the list: what it is, what it costs and when it is charged next. */
export const SubscriptionItem = memo(function SubscriptionItem({
  item,
  onPress,
  isFirst = true,
  isLast = true,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { name, logoUrl, isActive } = item;
  // May come out empty, in which case the second line is left out and the name stands alone.
  const category = categoryKey(item.category);
  // Set on the logo, the texts and the right column one by one instead of on the whole row, so
  // that the badge and the card's background keep their full strength.
  const paler = !isActive && styles.paler;
  // The opacity for a press is appended last, after the background and the corners.
  return (
    <Pressable
      role="button"
      onPress={() => onPress(item)}
      style={({ pressed }) =>
        [
          styles.row,
          { backgroundColor: colors.card.background },
          isFirst && styles.first,
          isLast && styles.last,
        ].concat(pressed ? ({ opacity: 0.7 } as never) : [])
      }
    >
      <View>
        <ServiceLogo name={name} logoUrl={logoUrl} size={42} style={paler} />
        {isActive ? null : (
          <View
            style={[
              styles.badge,
              { backgroundColor: colors.button.ink, borderColor: colors.card.background },
            ]}
          >
            <Glyph family="rounded" name="pause" size={8} color="#FFFFFF" />
          </View>
        )}
      </View>
      <View style={[styles.body, !isLast && [styles.divided, { borderBottomColor: colors.divider }]]}>
        <View style={[styles.texts, paler]}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {name}
          </Text>
          {category ? (
            <Text numberOfLines={1} style={[styles.small, { color: colors.textSecondary }]}>
              {t(category)}
            </Text>
          ) : null}
        </View>
        <View style={[styles.end, paler]}>
          <Price item={item} />
          <When item={item} />
        </View>
      </View>
    </Pressable>
  );
});

/**
 * The unit is nested in the price's Text, so both share one line and are shortened together when
 * space runs out.
 */
function Price({ item: { price, currency, billingCycle } }: Pick<Props, 'item'>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // While hidden, the currency's symbol and the unit remain and only the figure is replaced by the
  // mask.
  const isHidden = useSubscriptionPrivacyStore(({ amountsHidden }) => amountsHidden);
  return (
    <Text numberOfLines={1} style={[styles.price, { color: colors.text }]}>
      {isHidden ? getCurrencyDisplay(currency).symbol + MASKED_AMOUNT : formatPrice(price, currency)}
      <Text
        style={[styles.unit, { color: colors.textSecondary }]}
      >{` ${t(`subscription.per.${billingCycle}`)}`}</Text>
    </Text>
  );
}

/** The next charge, or the day of a single purchase. */
function When({ item }: Pick<Props, 'item'>) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  // Comes before the check for activity, so a single purchase shows its start date even when it is
  // inactive.
  if (item.billingCycle === 'once') {
    return (
      <Text style={[styles.small, { color: colors.textSecondary }]}>
        {formatShortDate(readDate(item.startDate), locale)}
      </Text>
    );
  }
  // Number.MAX_SAFE_INTEGER is the value that stands for no usable date, and it is tested before
  // the number is used any further.
  const days = safeDaysUntilBilling(item);
  // An inactive bill has no next charge to announce, so the line is dropped altogether.
  if (!item.isActive || days === Number.MAX_SAFE_INTEGER) return null;
  // The limit itself counts as urgent: a bill exactly URGENT_DAYS away is already bold and in the
  // error colour. Otherwise this is false, which a style array ignores.
  const urgent = days <= URGENT_DAYS && { color: ink(colors.status.error), fontWeight: '600' as const };
  return (
    <Text style={[styles.small, { color: colors.textSecondary }, urgent]}>
      {formatNextCharge(item, days, t, locale)}
    </Text>
  );
}

/**
 * The divider belongs to the body and not to the row, so it begins to the right of the logo and
 * runs to the card's edge; that is why the right padding sits on the body as well. The right
 * column doesn't shrink but is held to 60% of the width, and a long name gives way to it. The
 * badge's border of 2 has the card's colour and sets it off from the logo.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingLeft: SPACE.l,
    ...FOCUS_INSIDE,
  },
  first: { borderTopLeftRadius: RADIUS.paper, borderTopRightRadius: RADIUS.paper },
  last: { borderBottomLeftRadius: RADIUS.paper, borderBottomRightRadius: RADIUS.paper },
  paler: { opacity: 0.45 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
  },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 68,
    paddingVertical: SPACE.m,
    paddingRight: SPACE.l,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  small: { fontSize: TEXT_SIZE.small },
  end: { flexShrink: 0, maxWidth: '60%', alignItems: 'flex-end', gap: 2 },
  price: { fontSize: TEXT_SIZE.body, fontWeight: '600', fontVariant: ['tabular-nums'] },
  unit: { fontSize: TEXT_SIZE.tiny, fontWeight: '400' },
});
