import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { ProcessStep } from '@/domain/chat/liveProcess';
import { RunningDot } from './RunningDot';

interface StepRowProps {
  status: ProcessStep['status'];
  label: string;
  /** The text stands out. */
  isCurrent?: boolean;
  /** After the label. */
  children?: ReactNode;
}

/** One thing that the assistant does or did. */
export function StepRow({ status, label, isCurrent = false, children }: StepRowProps) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <StepIcon status={status} />
      </View>
      <Text
        numberOfLines={1}
        style={[styles.label, { color: isCurrent ? colors.text : colors.textSecondary }]}
      >
        {label}
      </Text>
      {children}
    </View>
  );
}

function StepIcon({ status }: Pick<StepRowProps, 'status'>) {
  const { colors } = useThemeContext();
  if (status === 'running') return <RunningDot color={colors.textSecondary} />;
  return status === 'error' ? (
    <Glyph family="rounded" name="close" size={12} color={colors.status.error} />
  ) : (
    <Glyph family="rounded" name="checkmark" size={12} color={colors.textSecondary} />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 18 },
  icon: { width: 12, alignItems: 'center' },
  label: { flexShrink: 1, fontSize: 13, lineHeight: 18 },
});
