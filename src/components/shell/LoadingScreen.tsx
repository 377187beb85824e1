import { StyleSheet, Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { useLocalization } from './LocalizationProvider';
import { Spinner } from './Spinner';

export function LoadingScreen() {
  const { colors } = useThemeContext();
  const { t } = useLocalization();
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <Spinner size="large" color={colors.button.primary} />
      <Text style={[styles.text, { color: colors.text }]}>{t('common.loading')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 16, opacity: 0.7 },
});
