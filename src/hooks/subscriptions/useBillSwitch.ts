import { useRef } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { SubscriptionCancellation } from '@/domain/subscriptions/subscription';
import { toggleSubscriptionStatus } from '@/sync/subscriptions/subscriptions';

/** Marks a bill as cancelled, or as going on without a cancellation. It shows at once; only a refusal turns it back. */
export function useBillSwitch(id: number) {
  const { t } = useLocalization();
  const { showInfo, showError } = useToast();
  const isBusy = useRef(false);
  return async (cancellation?: SubscriptionCancellation): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      const answer = await toggleSubscriptionStatus(id, cancellation);
      if (!answer) showInfo(t('subscription.actions.saved_offline'));
    } catch {
      showError(t('subscription.actions.operation_failed'), t('subscription.actions.update_failed_retry'));
    } finally {
      isBusy.current = false;
    }
  };
}
