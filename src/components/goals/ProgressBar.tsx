import { StyleSheet, Text, View } from 'react-native';
import { TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';

/** How far a row's goal or project is, at the row's end; nothing where there is nothing to show. */
export function ProgressBar({ progress, color }: { progress: number | null; color: string }) {
  const { colors } = useThemeContext();
  if (progress === null) return null;
  return (
    <View style={styles.progress}>
      <Text style={[styles.text, { color: colors.textSecondary }]}>{`${progress}%`}</Text>
      <View style={[styles.bar, { backgroundColor: withAlpha(colors.text, 0x12) }]}>
        <View
          style={[
            styles.filled,
            { backgroundColor: color, width: `${Math.min(100, Math.max(0, progress))}%` },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { width: 52, alignItems: 'flex-end', gap: 5 },
  text: { fontSize: TEXT_SIZE.small, fontWeight: '600', fontVariant: ['tabular-nums'] },
  bar: { alignSelf: 'stretch', height: 4, borderRadius: 2, overflow: 'hidden' },
  filled: { height: 4, borderRadius: 2 },
});
