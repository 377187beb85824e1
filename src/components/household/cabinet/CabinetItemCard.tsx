/*
 * Turns a cabinet item into a StockRow: it picks the drawing, words the amount and colours the
 * countdown under the name. The countdown arrives already worked out, as a kind and a number of
 * days, and presses are passed on with the item itself.
 */
import { memo } from 'react';
import { Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { useInk, useThemeContext } from '@/components/ui/theme';
import { amountText } from '@/domain/household/amountText';
import { CABINET_SOON_DAYS, type CabinetCountdown, countdownText } from '@/domain/household/cabinetCountdown';
import { type CabinetItem, DEFAULT_ITEM_ICON } from '@/domain/household/cabinetItem';
import { cabinetEmojiDoodle, getTypeConfig } from '@/domain/household/cabinetTypes';
import { StockRow, stockRowStyles } from '../StockRow';

interface Props extends RowPlace {
  item: CabinetItem;
  /** Of its category. */
  type: string | undefined;
  /** Its parts, as they are the same from one drawing to the next. */
  ends: CabinetCountdown['kind'] | null;
  /**
   * Read for the text only when ends is set; without a countdown the number is not shown.
   */
  days: number;
  /**
   * Takes the item, so that one function can serve a whole list and memo can skip rows whose props
   * are the same.
   */
  onPress: (item: CabinetItem) => void;
  onConsume: (item: CabinetItem) => void;
}

/** A supply: when it runs out or expires, and how much is there. */
export const CabinetItemCard = memo(function CabinetItemCard(props: Props) {
  // What remains in place is the position in the group, which goes to the row untouched.
  const { item, type, ends, days, onPress, onConsume, ...place } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const { error, warning } = colors.status;
  // The order matters: 0 and below is caught first as an error, then days up to and including
  // CABINET_SOON_DAYS become a warning, and later ones stay plain.
  const color = days <= 0 ? ink(error) : days <= CABINET_SOON_DAYS ? ink(warning) : colors.textSecondary;
  // Null for the default icon, and then the drawing of the category's type is used. The same
  // happens when the item's emoji has no drawing.
  const own = item.icon === DEFAULT_ITEM_ICON ? null : cabinetEmojiDoodle(item.icon);
  return (
    <StockRow
      doodle={own ?? getTypeConfig(type).doodle}
      name={item.name}
      amount={amountText(item.quantity, item.unit, 'cabinet.units', t)}
      onPress={() => onPress(item)}
      onConsume={() => onConsume(item)}
      {...place}
    >
      {ends ? (
        <Text numberOfLines={2} style={[stockRowStyles.meta, { color, fontWeight: '500' }]}>
          {countdownText({ kind: ends, days }, t)}
        </Text>
      ) : null}
    </StockRow>
  );
});
