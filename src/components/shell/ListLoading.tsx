import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useThemeContext } from '@/components/ui/theme';
import { useLocalization } from './LocalizationProvider';

/** Stands in place of a list that loads. What the device holds is there before anybody needs to be told to wait. */
export function ListLoading() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Animated.View entering={FadeIn.delay(250)} style={styles.loading}>
      <ActivityIndicator color={colors.primary} accessibilityLabel={t('common.loading')} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', paddingTop: 48 } });
