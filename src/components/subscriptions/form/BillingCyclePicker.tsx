import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SegmentedTabs } from '@/components/ui/tabs';
import type { BillingCycle } from '@/domain/subscriptions/subscription';

interface Props {
  selectedCycle: BillingCycle;
  onCycleChange: (cycle: BillingCycle) => void;
}

const CYCLES = ['monthly', 'yearly', 'once'] as const;

export function BillingCyclePicker({ selectedCycle, onCycleChange }: Props) {
  const { t } = useLocalization();
  return (
    <SegmentedTabs<BillingCycle>
      value={selectedCycle}
      options={CYCLES}
      labels={{
        monthly: t('subscription.billing_cycles.monthly'),
        yearly: t('subscription.billing_cycles.yearly'),
        once: t('subscription.billing_cycles.once'),
      }}
      onChange={onCycleChange}
    />
  );
}
