import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { amountText } from '@/domain/household/amountText';
import { getConsumptionStatusConfig, getTypeConfig } from '@/domain/household/cabinetTypes';
import type { MessageKey } from '@/i18n';
import { CardBar } from './CardBar';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  itemName: string;
  quantity: number;
  unit: string;
  categoryType: string;
  brand?: string;
  /** Of what is left. */
  consumptionProgress?: { percentage: number; daysRemaining: number };
  /** "active", "empty" or "archived". */
  status?: string;
  actionType?: string;
  onPress?: () => void;
}

export function CabinetPreviewCard({
  itemName,
  quantity,
  unit,
  categoryType,
  brand,
  consumptionProgress: left,
  status: given,
  actionType = '',
  onPress,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (!itemName?.trim()) {
    console.warn('[CabinetPreviewCard] Item name is empty, skipping render');
    return null;
  }
  const { key, icon, color } = getTypeConfig(categoryType);
  const status = given || 'active';
  const over = OVER[status];
  const leftColor = left && !over ? getConsumptionStatusConfig(left.percentage).color : undefined;
  const days = left?.daysRemaining ?? -1;
  const daysLeft = days >= 0 ? t('cabinet.daysRemaining', { days, count: days }) : '';
  const state = over ? t(over) : daysLeft;
  const about = [amountText(quantity, unit, 'cabinet.units', t), brand, t(`cabinet.types.${key}`)];
  return (
    <CardFrame onPress={onPress}>
      <CardRow icon={{ family: 'material', name: icon, color }} title={itemName} titleLines={1}>
        <CardLabels>
          <CardLabel text={t(LABELS[actionType] ?? 'cabinet.action.added')} />
          <CardLabel text={about.filter(Boolean).join(' • ')} />
          {status !== 'active' && state ? <CardLabel color={leftColor} text={state} /> : null}
        </CardLabels>
        {status === 'active' && left ? (
          <CardBar
            percent={left.percentage}
            color={leftColor}
            trackColor={withAlpha(colors.text, 0x14)}
            label={state}
          />
        ) : null}
      </CardRow>
    </CardFrame>
  );
}

/** What is over has no bar, but says so. */
const OVER: Record<string, MessageKey | undefined> = {
  empty: 'cabinet.status.empty',
  archived: 'cabinet.status.archived',
};

const LABELS: Record<string, MessageKey | undefined> = {
  CABINET_ITEM_UPDATED: 'cabinet.action.updated',
  CABINET_ITEM_OPENED: 'cabinet.action.opened',
  CABINET_ITEM_DEPLETED: 'cabinet.action.depleted',
  CABINET_ITEM_REFILLED: 'cabinet.action.refilled',
  CABINET_ITEM_DELETED: 'cabinet.action.deleted',
  CABINET_ITEMS_QUERIED: 'cabinet.action.queried',
};
