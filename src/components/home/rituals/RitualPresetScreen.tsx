import { Stack } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DraftNote, MainButton } from '@/components/ui/form';
import { ScreenScroll } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import { useFreshPreferences } from '@/hooks/account/useFreshPreferences';
import { FormField } from './FormField';
import { JournalChannels } from './JournalChannels';
import { PresetTime } from './PresetTime';
import { RitualTextField } from './RitualTextField';
import { ToneChips } from './ToneChips';
import { presetOf, usePresetForm } from './usePresetForm';

const PLACEHOLDERS = {
  daily_report: 'rituals.preset.daily_report_instruction_placeholder',
  meal_recipe: 'rituals.preset.meal_recipe_instruction_placeholder',
  checkin: 'rituals.preset.checkin_instruction_placeholder',
} as const;

/** Tunes one of the rituals that everybody has; any unknown one is the daily journal. */
export function RitualPresetScreen({ preset: asked }: { preset?: string | undefined }) {
  const { t } = useLocalization();
  const preset = presetOf(asked);
  const form = usePresetForm(preset);
  useFreshPreferences();
  return (
    <>
      <Stack.Screen options={{ title: t(`rituals.${preset}.title`) }} />
      <ScreenScroll contentContainerStyle={styles.content}>
        {form.isRestored ? <DraftNote onDiscard={form.discardDraft} style={styles.draft} /> : null}
        <PresetTime preset={preset} hours={form.state.hours} onHoursChange={form.setters.setHours} />
        {preset === 'checkin' ? (
          <FormField label={t('rituals.preset.style_label')}>
            <ToneChips tone={form.state.style} onChange={form.setters.setStyle} />
          </FormField>
        ) : null}
        {preset === 'daily_report' ? <JournalChannels /> : null}
        <FormField label={t('rituals.preset.instruction_label')} note={t('rituals.preset.instruction_hint')}>
          <RitualTextField
            multiline
            aria-label={t('rituals.preset.instruction_label')}
            value={form.state.instruction}
            maxLength={500}
            placeholder={t(PLACEHOLDERS[preset])}
            onChangeText={form.setters.setInstruction}
          />
        </FormField>
        <MainButton text={t('rituals.form.save')} busy={form.isSaving} onPress={form.save} />
      </ScreenScroll>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.xl, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.m },
  draft: { marginHorizontal: 0 },
});
