import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { calculateNextBillingDate } from '@/domain/subscriptions/billingDates';
import { formatShortDate } from '@/domain/subscriptions/chargeLabels';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';

interface Props {
  bill: TrackedSubscription;
  /** Of the service of a cancelled bill. */
  endsAt: Date | null;
}

/** When a bill is charged next or ends, how often, its reminder, and the user's notes. */
export function BillFacts({ bill, endsAt }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { billingCycle, isActive, notes, renewalReminderEnabled } = bill;
  const reminder = renewalReminderEnabled
    ? t('subscription.detail.reminder_value', {
        count: bill.renewalReminderLeadDays,
        days: bill.renewalReminderLeadDays,
        time: bill.renewalReminderTime,
      })
    : t('subscription.detail.off');
  const next = isActive
    ? [t('subscription.detail.next_charge'), formatShortDate(calculateNextBillingDate(bill), locale)]
    : [
        t('subscription.detail.ends_on'),
        endsAt ? formatShortDate(endsAt, locale) : t('subscription.detail.cancelled'),
      ];
  const cycle = [t('subscription.form.billing_cycle'), t(`subscription.billing_cycles.${billingCycle}`)];
  const rows =
    billingCycle === 'once' ? [cycle] : [next, cycle, [t('subscription.reminder.title'), reminder]];
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      {rows.map(([label, value], place) => (
        <View
          key={label}
          style={[styles.row, place > 0 && [styles.divided, { borderTopColor: colors.divider }]]}
        >
          <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
          <Text style={[styles.value, { color: colors.text }]}>{value}</Text>
        </View>
      ))}
      {notes ? <Text style={[styles.notes, { color: colors.text }]}>{notes}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: SPACE.l, borderRadius: RADIUS.paper },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: SPACE.m,
    rowGap: 2,
    minHeight: 52,
    paddingVertical: SPACE.m,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { flexGrow: 1, fontSize: TEXT_SIZE.body },
  value: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  notes: { paddingTop: SPACE.s, paddingBottom: SPACE.l, fontSize: TEXT_SIZE.body, lineHeight: 22 },
});
