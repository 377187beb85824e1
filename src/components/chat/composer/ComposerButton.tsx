/*
 * Gives the buttons of the composer's row their common round shape, touch feedback and hold on the
 * keyboard.
 */
import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet } from 'react-native';
import { PressableScale } from '@/components/ui/motion';
import { KEEPS_KEYBOARD } from './keepKeyboard';

interface ComposerButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  label: string;
  /** Fills the circle; left out, the sign stands alone. */
  color?: string;
  /**
   * Only a matter of looks; `disabled` is passed on apart, so a dimmed button can still take
   * presses.
   */
  dimmed?: boolean;
  children: ReactNode;
}

/** One of the round buttons in the composer's row. */
export function ComposerButton({ label, color, dimmed, children, ...rest }: ComposerButtonProps) {
  // The order of the spreads decides what callers can change: `rest` may override the keyboard
  // props, but not the role, label, haptic or style.
  return (
    <PressableScale
      {...KEEPS_KEYBOARD}
      {...rest}
      role="button"
      aria-label={label}
      haptic="light"
      hitSlop={4}
      style={[styles.button, { backgroundColor: color }, dimmed && styles.dimmed]}
    >
      {children}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.35 },
});
