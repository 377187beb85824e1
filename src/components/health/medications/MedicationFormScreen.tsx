import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordFormPage } from '@/components/shell/RecordFormPage';
import { DeleteButton, TextSection } from '@/components/ui/form';
import { SCREEN_EDGE } from '@/components/ui/theme';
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
      {isEditing ? (
        <View style={styles.foot}>
          <DeleteButton text={t('common.delete')} disabled={form.isSaving} onPress={form.remove} />
        </View>
      ) : null}
    </RecordFormPage>
  );
}

const styles = StyleSheet.create({ foot: { marginTop: 8, marginHorizontal: SCREEN_EDGE } });
