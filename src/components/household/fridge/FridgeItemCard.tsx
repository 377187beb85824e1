import { memo } from 'react';
import { Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type SwipeAction, SwipeableRow } from '@/components/ui/list';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { useInk, useThemeContext } from '@/components/ui/theme';
import { amountText } from '@/domain/household/amountText';
import { expiryLabel } from '@/domain/household/fridgeExpiry';
import type { FridgeItem } from '@/domain/household/fridgeItem';
import { DEFAULT_STORAGE_TYPE, fridgeItemDoodle } from '@/domain/household/fridgeVocabulary';
import { dynamicKey } from '@/i18n';
import { StockRow, stockRowStyles } from '../StockRow';

interface Props extends RowPlace {
  item: FridgeItem;
  /** Until it expires; null without a date. */
  days: number | null;
  onConsume: (item: FridgeItem) => void;
  onEdit: (item: FridgeItem) => void;
  onDelete: (item: FridgeItem) => void;
}

/** Food in the fridge: how long it is good, how much is there and where. A swipe to the left uncovers the rest. */
export const FridgeItemCard = memo(function FridgeItemCard(props: Props) {
  const { item, days, onConsume, onEdit, onDelete, ...place } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const { quantity, unit, category, storageType } = item;
  const about = [
    amountText(quantity, unit, 'fridge.units', t),
    t(dynamicKey('fridge.categories', category), { defaultValue: category }),
    ...(storageType && storageType !== DEFAULT_STORAGE_TYPE ? [t(`fridge.storage.${storageType}`)] : []),
  ].join(' · ');
  const { error, warning } = colors.status;
  const tone = days !== null && days <= SOON_DAYS ? ink(days < 0 ? error : warning) : colors.textSecondary;
  const actions: SwipeAction[] = [
    { icon: 'edit', color: '#FFB800', label: t('controls.edit'), onPress: () => onEdit(item) },
    { icon: 'trash', color: '#FF6B6B', label: t('common.delete'), onPress: () => onDelete(item) },
  ];
  return (
    <SwipeableRow
      rowKey={item.id}
      rightActions={actions}
      actionsVerticalMargin={FLUSH}
      actionsRightMargin={0}
      actionWidth={56}
    >
      <StockRow
        doodle={fridgeItemDoodle(item.icon, category)}
        name={item.name}
        onPress={() => onEdit(item)}
        onConsume={() => onConsume(item)}
        {...place}
      >
        <Text numberOfLines={2} style={[stockRowStyles.meta, { color: colors.textSecondary }]}>
          {days === null ? null : <Text style={{ color: tone }}>{`${expiryLabel(days, t)} · `}</Text>}
          {about}
        </Text>
      </StockRow>
    </SwipeableRow>
  );
});

const SOON_DAYS = 3;
const FLUSH = { top: 0, bottom: 0 };
