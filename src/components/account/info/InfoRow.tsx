import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { accountInfoStyles as styles } from './accountInfoStyles';

interface RowProps {
  label: string;
  /** No divider below. */
  last?: boolean;
}

interface InfoRowProps extends RowProps {
  /** Makes the whole row a button. */
  onPress?: () => void;
  children: ReactNode;
}

/** What every row of the account page is made of: its label, and something at its right. */
export function InfoRow({ label, last, onPress, children }: InfoRowProps) {
  const { colors } = useThemeContext();
  const divider = !last && {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.divider,
  };
  const content = (
    <>
      <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
      {children}
    </>
  );
  if (!onPress) return <View style={[styles.row, divider]}>{content}</View>;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, divider, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

export function InfoValue({ children }: { children: string }) {
  const { colors } = useThemeContext();
  return (
    <Text numberOfLines={1} style={[styles.value, { color: colors.textSecondary }]}>
      {children}
    </Text>
  );
}

export function InfoItem({ value, ...row }: RowProps & { value: string }) {
  return (
    <InfoRow {...row}>
      <InfoValue>{value}</InfoValue>
    </InfoRow>
  );
}

export function LinkItem(row: RowProps & { onPress: () => void }) {
  const { colors } = useThemeContext();
  return (
    <InfoRow {...row}>
      <View style={{ flex: 1 }} />
      <Glyph family="rounded" name="chevron-forward" size={18} color={colors.textSecondary} />
    </InfoRow>
  );
}
