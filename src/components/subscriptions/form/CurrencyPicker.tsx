import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useFormColors } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { CURRENCY_CONFIG } from '@/domain/subscriptions/currencies';
import { CurrencyPickerModal } from './CurrencyPickerModal';

interface Props {
  selectedCurrency: string;
  onCurrencyChange: (code: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A field that shows a currency and opens the sheet of them. */
export function CurrencyPicker({ selectedCurrency, onCurrencyChange, style }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const [isOpen, setIsOpen] = useState(false);
  const known = Object.entries(CURRENCY_CONFIG).find(([code]) => code === selectedCurrency)?.[1];
  return (
    <View style={style}>
      <Pressable
        role="button"
        aria-label={`${t('subscription.form.currency_type')} ${selectedCurrency}`}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.field, { backgroundColor: well }, pressed && { opacity: 0.6 }]}
      >
        {known ? <Text style={styles.flag}>{known.flag}</Text> : null}
        <Text style={[styles.code, { color: colors.text }]}>{selectedCurrency}</Text>
        <Glyph family="rounded" name="chevron-down" size={14} color={colors.textSecondary} />
      </Pressable>
      <CurrencyPickerModal
        visible={isOpen}
        displayCurrency={selectedCurrency}
        onSelect={(code) => {
          onCurrencyChange(code);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: RADIUS.card,
  },
  flag: { fontSize: 18 },
  code: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
