import { useCallback } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { type CabinetItem, withoutUnits } from '@/domain/household/cabinetItem';
import { clock } from '@/platform/clock';
import { failureText } from '@/services/failureText';
import { cabinetItems } from '@/sync/household/cabinet';

/** Takes one unit off a supply. It shows at once and also without a network; a refusal is undone with a word. */
export function useCabinetConsume(): (item: CabinetItem) => void {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  return useCallback(
    ({ id }) => {
      // The row may be a moment behind: two quick taps take two.
      const item = cabinetItems.find(id);
      if (item?.status !== 'active') return;
      const { name } = item;
      const changes = withoutUnits(item, clock.now());
      if (changes.quantity) {
        showSuccess(t('fridge.item.consumed_success'), t('fridge.item.consumed_desc', { name }));
      } else showSuccess(t('cabinet.item.depleted'), name);
      cabinetItems
        .update(id, changes)
        .catch((error) =>
          showError(t('fridge.item.operation_failed'), failureText(error) || t('fridge.item.consume_failed')),
        );
    },
    [t, showSuccess, showError],
  );
}
