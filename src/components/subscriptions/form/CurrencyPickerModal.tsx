import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { BottomSheet } from '@/components/ui/dialogs/BottomSheet';
import { pickedByPress } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { CURRENCY_CONFIG, type CurrencyCode, convertCurrency } from '@/domain/subscriptions/currencies';
import { selectionTick } from '@/platform/haptics';
import { Amount } from '../Amount';

interface Props {
  visible: boolean;
  displayCurrency: string;
  /** In the display currency; each currency then shows what it is in it. */
  totalMonthly?: number;
  onSelect: (code: CurrencyCode) => void;
  onClose: () => void;
}

const CODES = Object.keys(CURRENCY_CONFIG) as CurrencyCode[];

/** A sheet of the currencies. */
export function CurrencyPickerModal({ visible, displayCurrency, totalMonthly, onSelect, onClose }: Props) {
  const { t } = useLocalization();
  const { height } = useWindowDimensions();
  return (
    <BottomSheet
      visible={visible}
      drag="down"
      label={t('subscription.select_display_currency')}
      closeLabel={t('common.close')}
      onClose={onClose}
    >
      <ScrollView
        role="radiogroup"
        {...pickedByPress}
        bounces={false}
        style={[styles.list, { maxHeight: 0.8 * height }]}
      >
        {CODES.map((code) => (
          <CurrencyRow
            key={code}
            code={code}
            isSelected={code === displayCurrency}
            total={
              totalMonthly === undefined ? undefined : convertCurrency(totalMonthly, displayCurrency, code)
            }
            onPress={() => {
              selectionTick();
              onSelect(code);
            }}
          />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

interface RowProps {
  code: CurrencyCode;
  isSelected: boolean;
  total?: number;
  onPress: () => void;
}

function CurrencyRow({ code, isSelected, total, onPress }: RowProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { flag, labelKey, symbol } = CURRENCY_CONFIG[code];
  const name = t(labelKey);
  const [ink, paler] = isSelected ? ['#FFFFFF', '#FFFFFF'] : [colors.text, colors.textSecondary];
  return (
    <Pressable
      role="radio"
      aria-label={`${name} ${code}`}
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isSelected && { backgroundColor: colors.button.ink },
        pressed && !isSelected && { opacity: 0.6 },
      ]}
    >
      <Text style={styles.flag}>{flag}</Text>
      <View style={styles.texts}>
        <Text style={[styles.code, { color: ink }]}>{code}</Text>
        <Text style={[styles.name, { color: paler }]}>{name}</Text>
      </View>
      {total === undefined ? (
        <Text style={[styles.code, { color: paler }]}>{symbol}</Text>
      ) : (
        <Amount
          isExact
          amount={total}
          currency={code}
          size={TEXT_SIZE.field}
          color={ink}
          unit={` ${t('subscription.per.monthly')}`}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, paddingHorizontal: SPACE.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 56,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.card,
    ...FOCUS_INSIDE,
  },
  flag: { fontSize: 24 },
  texts: { flex: 1 },
  code: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  name: { fontSize: TEXT_SIZE.small },
});
