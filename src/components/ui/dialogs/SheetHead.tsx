import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { HeaderButton } from '@/components/ui/header/HeaderButton';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** The title of a sheet, with a way out. */
export function SheetHead({ title, onClose }: { title: string; onClose: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.head}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      <HeaderButton
        icon="close"
        iconFamily="rounded"
        accessibilityLabel={t('common.close')}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingLeft: 20,
    paddingRight: SPACE.m,
    paddingTop: SPACE.xs,
  },
  title: { flex: 1, fontSize: TEXT_SIZE.title, fontWeight: '700' },
});
