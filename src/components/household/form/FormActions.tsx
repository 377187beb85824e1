import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DeleteButton, MainButton } from '@/components/ui/form';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';

interface Props {
  saveText: string;
  isSaving: boolean;
  canSave: boolean;
  onSave: () => void;
  /** Left out where there is nothing to delete yet. */
  onDelete?: () => void;
}

/** At the foot of a household form. */
export function FormActions({ saveText, isSaving, canSave, onSave, onDelete }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.actions}>
      <MainButton text={saveText} busy={isSaving} disabled={!canSave} onPress={onSave} />
      {onDelete ? <DeleteButton text={t('common.delete')} disabled={isSaving} onPress={onDelete} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { marginTop: SPACE.xl, marginHorizontal: SCREEN_EDGE },
});
