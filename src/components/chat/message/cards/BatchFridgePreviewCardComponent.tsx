import { memo } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { BatchFridgeItem } from '@/domain/chat/chatMetadata';
import { amountText } from '@/domain/household/amountText';
import { getFridgeCategory } from '@/domain/household/fridgeCategories';
import { BatchCard, type BatchCardProps } from './BatchCard';

export const BatchFridgePreviewCardComponent = memo(function BatchFridgePreviewCard({
  items,
  ...card
}: BatchCardProps & { items: BatchFridgeItem[] }) {
  const { t } = useLocalization();
  if (!items?.length) return null;
  return (
    <BatchCard
      {...card}
      texts="batch_fridge"
      icon="package-variant-closed"
      rows={items.map(({ name = '', quantity, unit, category, wasExisting, error, success = true }) => ({
        look: getFridgeCategory(category),
        name,
        details: [
          amountText(quantity, unit, 'fridge.units', t),
          wasExisting && t('batch_fridge.item_status.merged'),
          error,
        ],
        success,
      }))}
    />
  );
});
