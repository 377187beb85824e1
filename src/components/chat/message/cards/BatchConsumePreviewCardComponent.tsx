import { memo } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { BatchConsumedItem } from '@/domain/chat/chatMetadata';
import { unitText } from '@/domain/household/amountText';
import { getFridgeCategory } from '@/domain/household/fridgeCategories';
import type { Translate } from '@/i18n';
import { BatchCard, type BatchCardProps } from './BatchCard';

export const BatchConsumePreviewCardComponent = memo(function BatchConsumePreviewCard({
  items,
  ...card
}: BatchCardProps & { items: BatchConsumedItem[] }) {
  const { t } = useLocalization();
  if (!items?.length) return null;
  return (
    <BatchCard
      {...card}
      texts="batch_consume"
      icon="food-fork-drink"
      rows={items.map((entry) => ({
        look: getFridgeCategory(entry.category || entry.item?.category),
        name: entry.name || entry.itemName || entry.item?.name || '',
        details: entry.success === true ? consumedOf(entry, t) : [entry.error],
        success: entry.success,
      }))}
    />
  );
});

function consumedOf({ consumed, remaining, unit, item }: BatchConsumedItem, t: Translate) {
  if (!consumed) return [];
  const amount = t('batch_consume.item_status.consumed', { count: consumed });
  return [
    `${amount} ${unitText(unit || item?.unit || '', 'fridge.units', t, consumed)}`.trim(),
    remaining != null && t('batch_consume.item_status.remaining', { count: remaining }),
  ];
}
