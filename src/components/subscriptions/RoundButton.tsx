import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';

interface Props {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/** A small button beside the figures; a longer sign makes it wider. */
export function RoundButton({ label, onPress, children }: Props) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: colors.card.background },
        pressed && { opacity: 0.6 },
      ]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.xs,
    minWidth: 40,
    height: 40,
    paddingHorizontal: 10,
    borderRadius: RADIUS.pill,
  },
});
