import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormSection, formStyles, LimitedInput, TitleInput, useFormColors } from '@/components/ui/form';
import { TileGrid } from '@/components/ui/form/TileGrid';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { WEEKDAY_KEYS } from '@/domain/health/pillboxWeek';
import type { MedicationFormController } from '@/hooks/health/useMedicationFormController';
import { PillGlyph } from '../pills/PillGlyph';
import { DateButton } from './DateButton';
import { DayChips } from './DayChips';
import { TimesField } from './TimesField';

const MONTH_DAYS = Array.from({ length: 31 }, (_, index) => `${index + 1}`);

/** What is taken, and when. */
export function MedicationScheduleSections({ form }: { form: MedicationFormController }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { well } = useFormColors();
  const { state, setters } = form;
  const { frequency, pillForm, color1, color2 } = state;
  return (
    <>
      <FormSection>
        <View style={styles.hero}>
          <View style={[styles.tile, { backgroundColor: well }]}>
            <PillGlyph
              size={2.6}
              appearance={{ form: pillForm, colors: [color1, color2], cutoutUrl: form.previewCutout }}
            />
          </View>
          <TitleInput
            value={state.name}
            onChangeText={setters.setName}
            maxLength={200}
            placeholder={t('health.med_form.name_placeholder')}
          />
        </View>
      </FormSection>
      <FormSection title={t('health.med_form.label_kind')}>
        <TileGrid
          label={t('health.med_form.label_kind')}
          columns={2}
          tiles={[
            { value: 'supplement', doodle: 'sprout', label: t('health.med_form.kind_supplement') },
            { value: 'medication', doodle: 'pill', label: t('health.med_form.kind_medication') },
          ]}
          value={state.kind}
          onChange={setters.setKind}
        />
        <View style={[styles.dosage, { borderColor: colors.divider }]}>
          <Text style={[formStyles.rowLabel, { color: colors.text }]}>
            {t('health.med_form.label_dosage')}
          </Text>
          <LimitedInput
            value={state.dosage}
            onChangeText={setters.setDosage}
            maxLength={200}
            aria-label={t('health.med_form.label_dosage')}
            placeholder={t('health.med_form.dosage_placeholder')}
            placeholderTextColor={colors.input.placeholder}
            returnKeyType="done"
            style={[styles.field, { color: colors.text }]}
          />
        </View>
      </FormSection>
      <FormSection title={t('health.med_form.label_frequency')}>
        <TileGrid
          label={t('health.med_form.label_frequency')}
          tiles={[
            { value: 'daily', label: t('health.medications_page.freq_daily') },
            { value: 'weekly', label: t('health.medications_page.freq_weekly') },
            { value: 'monthly', label: t('health.medications_page.freq_monthly') },
          ]}
          value={frequency}
          onChange={setters.setFrequency}
        />
        {frequency === 'weekly' ? (
          <DayChips
            label={t('health.medications_page.freq_weekly')}
            names={WEEKDAY_KEYS.map((day) => t(`health.weekdays_min.${day}`))}
            chosen={state.daysOfWeek}
            onToggle={form.toggleDayOfWeek}
          />
        ) : null}
        {frequency === 'monthly' ? (
          <DayChips
            label={t('health.medications_page.freq_monthly')}
            names={MONTH_DAYS}
            chosen={state.daysOfMonth}
            onToggle={form.toggleDayOfMonth}
          />
        ) : null}
      </FormSection>
      <FormSection title={t('health.med_form.label_times')}>
        <TimesField form={form} />
        <Hint text={t('health.med_form.times_hint')} />
      </FormSection>
      <FormSection title={t('health.med_form.label_dates')}>
        <View style={styles.dates}>
          <DateButton
            value={state.startDate}
            placeholder={t('health.med_form.start_date')}
            onChange={setters.setStartDate}
          />
          <DateButton
            value={state.endDate}
            placeholder={t('health.med_form.end_date')}
            onChange={setters.setEndDate}
          />
        </View>
        <Hint text={t('health.med_form.dates_hint')} />
      </FormSection>
    </>
  );
}

/** Under the fields of a section. */
export function Hint({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return <Text style={[styles.hint, { color: colors.textSecondary }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: SPACE.l, padding: SPACE.l },
  tile: {
    width: 104,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.paper,
  },
  dosage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 56,
    marginHorizontal: SPACE.l,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    fontSize: TEXT_SIZE.field,
    textAlign: 'right',
    outlineWidth: 0,
  },
  dates: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACE.s,
    padding: SPACE.l,
    paddingBottom: SPACE.s,
  },
  hint: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.l, fontSize: TEXT_SIZE.tiny, lineHeight: 17 },
});
