import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { MaterialGlyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { amountText } from '@/domain/household/amountText';
import { getFridgeCategory } from '@/domain/household/fridgeCategories';
import { expiryLabel, getDaysRemaining } from '@/domain/household/fridgeExpiry';
import { useMinute } from '@/hooks/calendar/useToday';
import { dynamicKey, type MessageKey } from '@/i18n';
import { CardFrame } from './CardFrame';
import { CardLabel, CardLabels, CardRow } from './CardRow';

interface Props {
  itemName: string;
  quantity: number | string;
  /** In the user's words, as is the category. */
  unit: string;
  category: string;
  expiryDate?: string;
  actionType?: string;
  onPress?: () => void;
}

export function FridgePreviewCard({
  itemName,
  quantity,
  unit,
  category,
  expiryDate,
  actionType = '',
  onPress,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const now = useMinute();
  if (!itemName?.trim()) {
    console.warn('[FridgePreviewCard] 物品名称为空，跳过渲染');
    return null;
  }
  const days = getDaysRemaining(expiryDate, now);
  const { error, warning } = colors.status;
  const expiryColor = days === null || days > 1 ? undefined : days < 0 ? error : warning;
  return (
    <CardFrame onPress={onPress}>
      <CardRow
        icon={{ family: 'material', ...(LOOKS[category] ?? lookOf(category)) }}
        title={itemName}
        titleLines={1}
      >
        <CardLabels>
          <CardLabel text={t(LABELS[actionType] ?? 'fridge.action.added')} />
          <CardLabel
            text={[
              amountText(Number(quantity), unit, 'fridge.units', t),
              t(dynamicKey('fridge.categories', category), { defaultValue: category }),
            ].join(' • ')}
          />
          {expiryDate ? <CardLabel color={expiryColor} text={expiryLabel(days, t)} /> : null}
        </CardLabels>
      </CardRow>
    </CardFrame>
  );
}

const lookOf = (category: string): Look => {
  const { icon, color } = getFridgeCategory(category);
  return { name: icon, color };
};

const LABELS: Record<string, MessageKey | undefined> = {
  FRIDGE_ITEM_UPDATED: 'fridge.action.updated',
  FRIDGE_ITEMS_QUERIED: 'fridge.action.queried',
  FRIDGE_ITEM_CONSUMED: 'fridge.action.consumed',
};

interface Look {
  name: MaterialGlyph;
  color: string;
}

/** Older messages name a category in words. */
const LOOKS: Record<string, Look | undefined> = {
  饮品: { name: 'cup', color: '#007AFF' },
  水果: { name: 'fruit-watermelon', color: '#FF9500' },
  蔬菜: { name: 'carrot', color: '#34C759' },
  肉类: { name: 'food-drumstick', color: '#FF3B30' },
  速食: { name: 'hamburger', color: '#AF52DE' },
  调料: { name: 'bottle-wine', color: '#FF2D92' },
  零食: { name: 'candy', color: '#FFCC00' },
};
