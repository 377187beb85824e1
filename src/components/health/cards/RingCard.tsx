import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { HealthCard } from '../HealthCard';

interface Props {
  title: string;
  caption: string;
  onPress?: () => void;
  /** The ring. */
  children: ReactNode;
}

export function RingCard({ title, caption, onPress, children }: Props) {
  const { colors } = useThemeContext();
  return (
    <HealthCard title={title} onPress={onPress} style={styles.card}>
      {children}
      <Text style={[styles.caption, { color: colors.textSecondary }]}>{caption}</Text>
    </HealthCard>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center' },
  caption: { fontSize: TEXT_SIZE.tiny, textAlign: 'center' },
});
