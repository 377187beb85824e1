import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordFormPage } from '@/components/shell/RecordFormPage';
import { TextSection } from '@/components/ui/form';
import { useMedicationFormController } from '@/hooks/health/useMedicationFormController';
import { MedicationAppearanceSections } from './MedicationAppearanceSections';
import { MedicationScheduleSections } from './MedicationScheduleSections';

/** Makes a plan of a medicine or supplement, or edits one. */
export function MedicationFormScreen({ id }: { id?: string }) {
  const { t } = useLocalization();
  const form = useMedicationFormController(id);
  const { state, setters, isEditing } = form;
  return (
    <RecordFormPage
      form={form}
      title={t(isEditing ? 'health.titles.medication_edit' : 'health.titles.medication_add')}
      canSave={state.name.trim() !== ''}
      onSave={form.save}
      onDelete={isEditing ? form.remove : undefined}
    >
      <MedicationScheduleSections form={form} />
      <MedicationAppearanceSections form={form} />
      <TextSection
        label={t('health.med_form.label_note')}
        placeholder={t('health.med_form.note_placeholder')}
        maxLength={5000}
        value={state.note}
        onChange={setters.setNote}
      />
    </RecordFormPage>
  );
}
