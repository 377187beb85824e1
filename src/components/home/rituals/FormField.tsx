import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** A part of a ritual's form: its name above, and a note below. */
export function FormField({ label, note, children }: { label: string; note?: string; children: ReactNode }) {
  const { colors } = useThemeContext();
  const quiet = { color: colors.textSecondary };
  return (
    <View style={styles.field}>
      <Text role="heading" style={[styles.label, quiet]}>
        {label}
      </Text>
      {children}
      {note ? <Text style={[styles.note, quiet]}>{note}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: SPACE.s },
  label: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  note: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
});
