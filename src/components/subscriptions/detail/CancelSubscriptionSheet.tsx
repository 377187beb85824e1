import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { BottomSheet } from '@/components/ui/dialogs/BottomSheet';
import { useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { cancellationOf, chargeDayAfter, latestEnd, startOfDay } from '@/domain/subscriptions/cancellation';
import { formatShortDate } from '@/domain/subscriptions/chargeLabels';
import type { SubscriptionCancellation, TrackedSubscription } from '@/domain/subscriptions/subscription';
import { readDate } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';

interface Props {
  visible: boolean;
  bill: TrackedSubscription;
  /** The same as its next charges are reckoned. */
  renewing?: TrackedSubscription;
  onConfirm: (cancellation: SubscriptionCancellation) => void;
  onClose: () => void;
}

/** Asks on which day a bill was cancelled and when its service ends. */
export function CancelSubscriptionSheet({ visible, bill, renewing, onConfirm, onClose }: Props) {
  const { t } = useLocalization();
  return (
    <BottomSheet
      visible={visible}
      drag="either"
      label={t('subscription.detail.cancel_sheet.title', { name: bill.name })}
      closeLabel={t('common.close')}
      onClose={onClose}
    >
      <CancellationDays bill={bill} renewing={renewing} onConfirm={onConfirm} />
    </BottomSheet>
  );
}

function CancellationDays({ bill, renewing = bill, onConfirm }: Omit<Props, 'visible' | 'onClose'>) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { ink, inkText, well } = useFormColors();
  const [today] = useState(() => startOfDay(new Date(clock.now())));
  const [cancelledOn, setCancelledOn] = useState(today);
  /** Until the user picks one, it is the day of the next charge. */
  const [chosenEnd, setChosenEnd] = useState<Date | null>(null);
  const endsOn = chosenEnd && chosenEnd >= cancelledOn ? chosenEnd : chargeDayAfter(cancelledOn, renewing);
  const [picking, setPicking] = useState<'cancelled' | 'ends' | null>(null);
  const isEnd = picking === 'ends';
  const start = startOfDay(readDate(bill.startDate));
  const labels = {
    cancelled: t('subscription.detail.cancel_sheet.cancelled_on'),
    ends: t('subscription.detail.cancel_sheet.ends_on'),
  };
  const pick = (date: Date) => {
    setPicking(null);
    if (isEnd) return setChosenEnd(startOfDay(date));
    const day = startOfDay(date);
    if (chosenEnd && chosenEnd < day) setChosenEnd(null);
    setCancelledOn(day);
  };
  return (
    <View style={styles.content}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {t('subscription.detail.cancel_sheet.title', { name: bill.name })}
      </Text>
      <View style={[styles.group, { backgroundColor: well }]}>
        <DayRow
          label={labels.cancelled}
          value={formatShortDate(cancelledOn, locale)}
          onPress={() => setPicking('cancelled')}
        />
        <View style={[styles.divider, { backgroundColor: colors.divider }]} />
        <DayRow
          label={labels.ends}
          value={formatShortDate(endsOn, locale)}
          onPress={() => setPicking('ends')}
        />
      </View>
      <Text style={[styles.hint, { color: colors.textSecondary }]}>
        {t('subscription.detail.cancel_sheet.hint', { date: formatShortDate(endsOn, locale) })}
      </Text>
      <Pressable
        role="button"
        onPress={() => onConfirm(cancellationOf(cancelledOn, endsOn, new Date(clock.now())))}
        style={({ pressed }) => [styles.confirm, { backgroundColor: ink }, pressed && { opacity: 0.8 }]}
      >
        <Text style={[styles.confirmText, { color: inkText }]}>
          {t('subscription.detail.cancel_sheet.confirm')}
        </Text>
      </Pressable>
      <DateTimePickerModal
        visible={picking !== null}
        mode="date"
        title={labels[picking ?? 'cancelled']}
        value={isEnd ? endsOn : cancelledOn}
        // A trial is cancelled before its first charge.
        minimumDate={isEnd ? cancelledOn : start <= today ? start : undefined}
        maximumDate={isEnd ? latestEnd(cancelledOn) : today}
        cancelLabel={t('common.cancel')}
        confirmLabel={t('common.confirm')}
        onCancel={() => setPicking(null)}
        onConfirm={pick}
      />
    </View>
  );
}

interface DayRowProps {
  label: string;
  value: string;
  onPress: () => void;
}

function DayRow({ label, value, onPress }: DayRowProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={`${label} ${value}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
      <Text style={[styles.value, { color: colors.textSecondary }]}>{value}</Text>
      <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.l, paddingTop: SPACE.s, paddingHorizontal: SPACE.l },
  title: { fontSize: TEXT_SIZE.large, fontWeight: '700' },
  group: { borderRadius: RADIUS.card },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 52,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    ...FOCUS_INSIDE,
  },
  divider: { height: StyleSheet.hairlineWidth, marginLeft: SPACE.l },
  label: { flex: 1, fontSize: TEXT_SIZE.field },
  value: { fontSize: TEXT_SIZE.body },
  hint: { fontSize: TEXT_SIZE.small, lineHeight: 19 },
  confirm: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.pill,
  },
  confirmText: { fontSize: TEXT_SIZE.field, fontWeight: '600', textAlign: 'center' },
});
