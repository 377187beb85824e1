import type { PropsWithChildren, ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  picture: ReactElement;
  title: string;
  text?: string;
}

/** A message in place of a list's rows, where something stands above them; a whole screen has a `ScreenMessage`. */
export function ListMessage({ picture, title, text, children }: PropsWithChildren<Props>) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.message}>
      {picture}
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      {text ? <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text> : null}
      {children ? <View style={styles.action}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 10, paddingHorizontal: 32, paddingVertical: 56 },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  action: { marginTop: 10, minWidth: 160 },
});
