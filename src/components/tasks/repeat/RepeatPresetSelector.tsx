import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Chip } from '@/components/ui/form';
import { getRepeatPresetLabelKey, REPEAT_PRESETS, type RepeatPreset } from '@/domain/tasks/repeatPresets';
import { styles } from './styles';

interface Props {
  repeatPreset: RepeatPreset;
  onPresetChange: (preset: RepeatPreset) => void;
}

export function RepeatPresetSelector({ repeatPreset, onPresetChange }: Props) {
  const { t } = useLocalization();
  return (
    <View role="radiogroup" aria-label={t('task_form.repeat_section_title')} style={styles.chips}>
      {REPEAT_PRESETS.map(({ id, icon }) => (
        <Chip
          key={id}
          icon={icon}
          text={t(getRepeatPresetLabelKey(id))}
          selected={id === repeatPreset}
          onPress={() => onPresetChange(id)}
        />
      ))}
    </View>
  );
}
