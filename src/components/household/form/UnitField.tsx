import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { FieldRow } from '@/components/ui/form/FieldRow';
import { Glyph } from '@/components/ui/glyphs';
import { pickedByPress, tabStop } from '@/components/ui/keyboard';
import { TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { unitText } from '@/domain/household/amountText';
import { FRIDGE_UNITS } from '@/domain/household/fridgeVocabulary';

/** What the quantity counts; an item may have a unit of its own. */
export function UnitField({ value, onChange }: { value: string; onChange: (unit: string) => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isOpen, setIsOpen] = useState(false);
  const known = FRIDGE_UNITS.find((unit) => unit === value);
  const title = t('fridge.form.select_unit');
  return (
    <>
      <FieldRow
        doodle="scale"
        label={t('fridge.form.unit')}
        value={unitText(value, 'fridge.units', t)}
        isRuled
        onPress={() => setIsOpen(true)}
      />
      <TitledSheet visible={isOpen} title={title} onClose={() => setIsOpen(false)}>
        <View role="radiogroup" {...pickedByPress} aria-label={title}>
          {FRIDGE_UNITS.map((unit, place) => (
            <Pressable
              key={unit}
              role="radio"
              aria-checked={unit === value}
              {...tabStop(known ? unit === value : place === 0)}
              onPress={() => {
                onChange(unit);
                setIsOpen(false);
              }}
              style={({ pressed }) => [
                styles.unit,
                place > 0 && [styles.ruled, { borderColor: colors.divider }],
                pressed && { opacity: 0.6 },
              ]}
            >
              <Text style={[styles.text, { color: colors.text }, unit === value && { fontWeight: '600' }]}>
                {unitText(unit, 'fridge.units', t)}
              </Text>
              {unit === value ? (
                <Glyph family="rounded" name="checkmark" size={20} color={colors.text} />
              ) : null}
            </Pressable>
          ))}
        </View>
      </TitledSheet>
    </>
  );
}

const styles = StyleSheet.create({
  unit: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_HEIGHT + 4 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  text: { flex: 1, fontSize: TEXT_SIZE.field },
});
