import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DeleteButton } from '@/components/ui/form';
import { SCREEN_EDGE } from '@/components/ui/theme';

interface Props {
  isEditing: boolean;
  isDeleting: boolean;
  onDelete: () => void;
}

export function TaskFormActions({ isEditing, isDeleting, onDelete }: Props) {
  const { t } = useLocalization();
  if (!isEditing) return null;
  return (
    <View style={{ marginHorizontal: SCREEN_EDGE }}>
      <DeleteButton text={t('common.delete')} isLoading={isDeleting} onPress={onDelete} />
    </View>
  );
}
