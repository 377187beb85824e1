import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordFormPage } from '@/components/shell/RecordFormPage';
import { FormSection } from '@/components/ui/form';
import { ChoiceRow } from '@/components/ui/form/ChoiceRow';
import { DayField } from '@/components/ui/form/DayField';
import { SPACE } from '@/components/ui/theme';
import { GOAL_CATEGORIES, type Goal, type GoalInput } from '@/domain/goals/goal';
import { chosenDay, dayAsMoment } from '@/domain/time/chosenDay';
import { usePlanningForm } from '@/hooks/goals/usePlanningForm';
import { goals } from '@/sync/goals/goals';
import { DescriptionSection } from '../form/DescriptionSection';
import { TitleField } from '../form/TitleField';

/** Makes a goal, or edits one. */
export function GoalFormScreen({ id }: { id?: string }) {
  const { t } = useLocalization();
  const form = usePlanningForm({ kind: goals, name: 'goal', id, valuesOf, texts: TEXTS });
  const { state, setters, isEditing } = form;
  const categories = GOAL_CATEGORIES.map((value) => ({ value, label: t(`goals.category_${value}`) }));
  return (
    <RecordFormPage
      form={form}
      title={t(
        form.isLoading ? 'goals.loading' : isEditing ? 'goals.form_title_edit' : 'goals.form_title_new',
      )}
      canSave={state.title.trim() !== ''}
      onSave={form.save}
    >
      <FormSection>
        <View style={{ padding: SPACE.l }}>
          <TitleField
            value={state.title}
            placeholder={t('goals.placeholder_title')}
            autoFocus={!isEditing}
            onChange={setters.setTitle}
          />
        </View>
      </FormSection>
      <DescriptionSection
        label={t('goals.label_description')}
        placeholder={t('goals.placeholder_description')}
        value={state.description ?? ''}
        onChange={setters.setDescription}
      />
      <FormSection>
        <ChoiceRow<string | null>
          icon="pricetag-outline"
          label={t('goals.label_category')}
          value={state.category}
          options={[{ value: null, label: t('projects.not_set') }, ...categories]}
          onChange={setters.setCategory}
        />
        <DayField
          icon="calendar-outline"
          label={t('goals.label_target_date')}
          none={t('projects.not_set')}
          value={chosenDay(state.targetDate)}
          onChange={(day) => setters.setTargetDate(day && dayAsMoment(day))}
          from={0}
        />
      </FormSection>
    </RecordFormPage>
  );
}

const valuesOf = (goal: Goal | undefined): GoalInput => ({
  title: goal?.title ?? '',
  description: goal?.description ?? '',
  icon: goal?.icon ?? 'target',
  color: goal?.color ?? '#4A90E2',
  category: goal?.category ?? null,
  targetDate: goal?.targetDate ?? null,
});

const TEXTS = {
  error: 'goals.alert_error',
  titleRequired: 'goals.alert_title_required',
  loadFailed: 'goals.alert_load_failed',
  saveFailed: 'goals.alert_save_failed',
} as const;
