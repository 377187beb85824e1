import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormSection } from '@/components/ui/form';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { nextChargeOnceSaved } from '@/domain/subscriptions/billTimeline';
import { formatNumericDate } from '@/domain/time/dateTexts';
import { readDate, toDayKey } from '@/domain/time/wallTime';
import { useBillEvents } from '@/hooks/subscriptions/useBillEvents';
import type { SubscriptionForm } from '@/hooks/subscriptions/useSubscriptionForm';
import { BillingCyclePicker } from './BillingCyclePicker';
import { withoutAsterisk } from './RequiredLabel';
import { SubscriptionFormRow } from './SubscriptionFormRow';

const EARLIEST = new Date(2020, 0, 1);
const LATEST = new Date(2030, 11, 31);

/** How often a bill is charged, from when on, and when next. */
export function BillingSection({ form: { bill, formData, setters } }: { form: SubscriptionForm }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const [isPicking, setIsPicking] = useState(false);
  const events = useBillEvents(bill);
  const { billingCycle } = formData;
  const startDate = readDate(formData.startDate);
  const isOnce = billingCycle === 'once';
  const isChargedAgain = !isOnce && bill?.isActive !== false;
  return (
    <FormSection title={t('subscription.form.billing_cycle')}>
      <View style={[styles.cycles, { borderBottomColor: colors.divider }]}>
        <BillingCyclePicker selectedCycle={billingCycle} onCycleChange={setters.setBillingCycle} />
      </View>
      <SubscriptionFormRow
        icon="calendar-outline"
        label={t(isOnce ? 'subscription.form.purchase_date_label' : 'subscription.form.start_date_label')}
        hint={t('subscription.form.date_hint')}
        value={formatNumericDate(startDate, locale)}
        last={!isChargedAgain}
        onPress={() => setIsPicking(true)}
      />
      {isChargedAgain ? (
        <SubscriptionFormRow
          last
          icon="repeat-outline"
          label={t('subscription.form.next_billing_label')}
          value={formatNumericDate(nextChargeOnceSaved(formData, bill, events), locale)}
        />
      ) : null}
      <DateTimePickerModal
        visible={isPicking}
        mode="date"
        title={withoutAsterisk(t('subscription.form.start_date_label'))}
        value={startDate}
        minimumDate={EARLIEST}
        maximumDate={LATEST}
        cancelLabel={t('common.cancel')}
        confirmLabel={t('common.confirm')}
        onCancel={() => setIsPicking(false)}
        onConfirm={(date) => {
          setIsPicking(false);
          setters.setStartDate(toDayKey(date));
        }}
      />
    </FormSection>
  );
}

const styles = StyleSheet.create({
  cycles: { padding: SPACE.m, borderBottomWidth: StyleSheet.hairlineWidth },
});
