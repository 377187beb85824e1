import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Chip, DeleteButton, DraftNote, MainButton } from '@/components/ui/form';
import { ScreenScroll } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import { MOST_RITUAL_TIMES, type Ritual, WEEKDAYS } from '@/domain/home/ritual';
import { FormField } from './FormField';
import { RitualTextField } from './RitualTextField';
import { shortWeekday } from './ritualWords';
import { TimeChips } from './TimeChips';
import { useRitualForm } from './useRitualForm';

/** What the assistant is to do, when, and on which days. */
export function RitualForm({ ritual }: { ritual: Ritual | null }) {
  const { t } = useLocalization();
  const form = useRitualForm(ritual);
  const { title, instruction, times, weekdays } = form.state;
  const toggleDay = (day: number) =>
    form.setters.setWeekdays(
      weekdays.includes(day) ? weekdays.filter((other) => other !== day) : [...weekdays, day].sort(),
    );
  return (
    <ScreenScroll contentContainerStyle={styles.content}>
      {form.isRestored ? <DraftNote onDiscard={form.discardDraft} style={styles.draft} /> : null}
      <FormField label={t('rituals.form.title_label')}>
        <RitualTextField
          aria-label={t('rituals.form.title_label')}
          value={title}
          maxLength={50}
          placeholder={t('rituals.form.title_placeholder')}
          onChangeText={form.setters.setTitle}
        />
      </FormField>
      <FormField label={t('rituals.form.instruction_label')}>
        <RitualTextField
          multiline
          aria-label={t('rituals.form.instruction_label')}
          value={instruction}
          maxLength={500}
          placeholder={t('rituals.form.instruction_placeholder')}
          onChangeText={form.setters.setInstruction}
        />
      </FormField>
      <FormField label={t('rituals.form.times_label')} note={t('rituals.form.times_hint')}>
        <TimeChips times={times} most={MOST_RITUAL_TIMES} onChange={form.setters.setTimes} />
      </FormField>
      <FormField label={t('rituals.form.weekdays_label')} note={t('rituals.form.weekdays_hint')}>
        <View style={styles.days}>
          {WEEKDAYS.map((day) => (
            <Chip
              key={day}
              role="checkbox"
              text={shortWeekday(t, day)}
              selected={weekdays.includes(day)}
              onPress={() => toggleDay(day)}
              style={styles.day}
            />
          ))}
        </View>
      </FormField>
      <MainButton text={t('rituals.form.save')} busy={form.isSaving} onPress={form.save} />
      {ritual ? (
        <DeleteButton text={t('rituals.form.delete')} isLoading={form.isDeleting} onPress={form.remove} />
      ) : null}
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.xl, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.m },
  draft: { marginHorizontal: 0 },
  days: { flexDirection: 'row', gap: 6 },
  day: { flex: 1, minHeight: 44, paddingHorizontal: 0 },
});
