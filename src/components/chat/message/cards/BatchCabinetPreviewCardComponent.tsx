import { memo } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { BatchCabinetItem } from '@/domain/chat/chatMetadata';
import { amountText } from '@/domain/household/amountText';
import { getTypeConfig } from '@/domain/household/cabinetTypes';
import { BatchCard, type BatchCardProps } from './BatchCard';

export const BatchCabinetPreviewCardComponent = memo(function BatchCabinetPreviewCard({
  items,
  ...card
}: BatchCardProps & { items: BatchCabinetItem[] }) {
  const { t } = useLocalization();
  if (!items?.length) return null;
  return (
    <BatchCard
      {...card}
      texts="batch_cabinet"
      icon="archive"
      rows={items.map(({ name = '', quantity, unit, brand, categoryType, error, success = true }) => ({
        look: getTypeConfig(categoryType),
        name,
        details: [amountText(quantity, unit, 'cabinet.units', t), brand, error],
        success,
      }))}
    />
  );
});
