import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Chip } from '@/components/ui/form';
import { SPACE } from '@/components/ui/theme';
import { CHECKIN_STYLES, type CheckinStyle } from '@/domain/home/ritual';

export function ToneChips({
  tone,
  onChange,
}: {
  tone: CheckinStyle;
  onChange: (tone: CheckinStyle) => void;
}) {
  const { t } = useLocalization();
  return (
    <View role="radiogroup" aria-label={t('rituals.preset.style_label')} style={styles.row}>
      {CHECKIN_STYLES.map((style) => (
        <Chip
          key={style}
          text={t(`rituals.preset.style_${style}`)}
          selected={style === tone}
          onPress={() => onChange(style)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s } });
