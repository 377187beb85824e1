import { StyleSheet, Text } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { Spinner } from './Spinner';

/** Stands in place of a list that loads. What the device holds is there before anybody needs to be told to wait. */
export function ListLoading({ text }: { text?: string }) {
  const { colors } = useThemeContext();
  return (
    <Animated.View entering={FadeIn.delay(300)} style={styles.loading}>
      <Spinner color={colors.primary} />
      {text ? <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', gap: SPACE.m, paddingTop: 48 },
  text: { fontSize: TEXT_SIZE.body },
});
