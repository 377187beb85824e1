import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { GrowingField } from '@/components/ui/form/GrowingField';
import { MainButton } from '@/components/ui/form/MainButton';
import { ToggleSwitch } from '@/components/ui/form/ToggleSwitch';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { CYCLE_SYMPTOMS, type CycleDayEntry, LONGEST_NOTE } from '@/domain/health/cycle';
import { CYCLE_PHASE_COLORS } from '@/domain/health/cycleStatus';
import type { useDayNote } from '@/hooks/health/useDayNote';
import { TintedChip } from '../TintedChip';

const MENSTRUAL = CYCLE_PHASE_COLORS.menstrual;

export interface CycleDayLogProps {
  entry: CycleDayEntry;
  note: ReturnType<typeof useDayNote>;
  onChange: (patch: Partial<CycleDayEntry>) => void;
}

/** Period, symptoms and a note; what is ticked counts at once. */
export function CycleDayLog({ entry, note, onChange }: CycleDayLogProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { flow, symptoms } = entry;
  /** What the switch brings back when it was turned off by mistake. */
  const [lastFlow, setLastFlow] = useState(flow);
  const label = [styles.label, { color: colors.text }];
  const toggle = (symptom: string) =>
    onChange({
      symptoms: symptoms.includes(symptom)
        ? symptoms.filter((other) => other !== symptom)
        : [...symptoms, symptom],
    });
  return (
    <>
      <View style={styles.row}>
        <Text style={label}>{t('health.cycle.period_toggle')}</Text>
        <ToggleSwitch
          label={t('health.cycle.period_toggle')}
          value={flow !== null}
          color={MENSTRUAL}
          onChange={(isOn) => {
            if (!isOn) setLastFlow(flow);
            onChange({ flow: isOn ? (lastFlow ?? 'unspecified') : null });
          }}
        />
      </View>
      {flow ? (
        <View style={styles.row}>
          <Text style={label}>{t('health.cycle.flow_label')}</Text>
          <View style={styles.chips}>
            {(['light', 'medium', 'heavy'] as const).map((level) => (
              <TintedChip
                key={level}
                label={t(`health.flow.${level}`)}
                active={flow === level}
                color={MENSTRUAL}
                onPress={() => onChange({ flow: flow === level ? 'unspecified' : level })}
              />
            ))}
          </View>
        </View>
      ) : null}
      <Text style={label}>{t('health.cycle.symptoms_label')}</Text>
      <View style={styles.chips}>
        {CYCLE_SYMPTOMS.map((symptom) => (
          <TintedChip
            key={symptom}
            label={t(`health.cycle.symptoms.${symptom}`)}
            active={symptoms.includes(symptom)}
            color={colors.tint}
            onPress={() => toggle(symptom)}
          />
        ))}
      </View>
      <GrowingField
        maxHeight={240}
        maxLength={LONGEST_NOTE}
        value={note.text}
        onChangeText={note.type}
        onBlur={note.save}
        aria-label={t('health.cycle.note_placeholder')}
        placeholder={t('health.cycle.note_placeholder')}
        placeholderTextColor={colors.input.placeholder}
        style={[styles.note, { color: colors.text, borderColor: colors.inputBorder }]}
      />
      {note.isChanged ? (
        <MainButton
          busy={false}
          text={t('common.save')}
          onPress={() => {
            note.save();
            Keyboard.dismiss();
          }}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.m,
    minHeight: 40,
  },
  label: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  chips: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  note: {
    minHeight: 64,
    marginTop: SPACE.xs,
    padding: SPACE.m,
    borderWidth: 1,
    borderRadius: RADIUS.small,
    fontSize: TEXT_SIZE.body,
    lineHeight: 21,
    textAlignVertical: 'top',
  },
});
