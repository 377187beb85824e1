import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, PillButton } from '@/components/ui/dialogs';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { Chip, useFormColors } from '@/components/ui/form';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { QUICK_QUANTITY_OPTIONS } from '@/domain/household/fridgeVocabulary';

interface Props {
  visible: boolean;
  /** As it was typed; its owner takes it over on confirmation. */
  tempQuantity: string;
  onTempQuantityChange: (text: string) => void;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks for a number: by one of the usual ones, or typed. */
export function QuantityModal({ visible, tempQuantity, onTempQuantityChange, onConfirm, onClose }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const heading = [styles.heading, { color: colors.textSecondary }];
  return (
    <TitledSheet visible={visible} title={t('fridge.form.select_quantity')} onClose={onClose}>
      <Text style={heading}>{t('fridge.form.quick_select')}</Text>
      <View role="radiogroup" aria-label={t('fridge.form.quick_select')} style={styles.choices}>
        {QUICK_QUANTITY_OPTIONS.map((quantity, place) => (
          <Chip
            key={quantity}
            look="ink"
            text={String(quantity)}
            selected={tempQuantity === String(quantity)}
            isTabStop={place === 0}
            onPress={() => onTempQuantityChange(String(quantity))}
            style={styles.choice}
          />
        ))}
      </View>
      <Text style={heading}>{t('fridge.form.manual_input')}</Text>
      <TextInput
        value={tempQuantity}
        onChangeText={onTempQuantityChange}
        onSubmitEditing={onConfirm}
        keyboardType="numeric"
        selectTextOnFocus
        aria-label={t('fridge.form.input_quantity')}
        placeholder={t('fridge.form.input_quantity')}
        placeholderTextColor={colors.input.placeholder}
        style={[styles.field, { color: colors.text, backgroundColor: well }]}
      />
      <DialogButtons>
        <PillButton kind="secondary" text={t('fridge.form.cancel')} onPress={onClose} />
        <PillButton text={t('fridge.form.confirm')} onPress={onConfirm} />
      </DialogButtons>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: SPACE.s, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, marginBottom: SPACE.xl },
  choice: { minWidth: 64 },
  field: {
    minHeight: 48,
    marginBottom: SPACE.xl,
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.card,
    fontSize: TEXT_SIZE.field,
  },
});
