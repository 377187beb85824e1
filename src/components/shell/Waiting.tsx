import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { Spinner } from './Spinner';

/** Stands in place of a screen until it is known where the user belongs. */
export function Waiting() {
  const { colors } = useThemeContext();
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <Spinner size="large" color={colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
