import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  title?: string;
  /** What a screen reader calls a card that can be pressed; else it reads all that stands on it. */
  label?: string;
  /** Left out, the card is no button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The card that everything about health stands on. */
export function HealthCard({ title, label, onPress, style, children }: Props) {
  const { colors } = useThemeContext();
  const look = [
    styles.card,
    { backgroundColor: colors.card.background, borderColor: colors.card.border },
    style,
  ];
  const content = (
    <>
      {title ? (
        <Text role={onPress ? undefined : 'heading'} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
      ) : null}
      {children}
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.s, padding: SPACE.l, borderRadius: RADIUS.paper, borderWidth: StyleSheet.hairlineWidth },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '700' },
  pressed: { opacity: 0.7 },
});
