import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import { adjustable } from '@/components/ui/keyboard';

export interface DialControls {
  label: string;
  /** In minutes. */
  value: number;
  valueText: string;
  /** What a press does. */
  pressText: string;
  onPress: () => void;
  /** Left out where the length can't be set. */
  onStep?: ((by: number) => void) | undefined;
  onHold?: (() => void) | undefined;
  holdText: string;
  /** Nobody sets it any more: the next press is an ordinary one. */
  onLeave: () => void;
}

/** Everything that a finger can do on the dial, for people who don't see it or have keys only. */
export function dialControls(controls: DialControls): ViewProps {
  const { label, value, valueText, pressText, onPress, onStep, onHold } = controls;
  return {
    ...adjustable({ label, value, valueText, onStep: (by) => onStep?.(by) }),
    accessibilityRole: onStep ? 'adjustable' : 'button',
    accessibilityActions: [
      { name: 'activate', label: pressText },
      ...(onStep ? [{ name: 'increment' }, { name: 'decrement' }] : []),
      ...(onHold ? [{ name: 'longpress', label: controls.holdText }] : []),
    ],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
      if (nativeEvent.actionName === 'activate') onPress();
      else if (nativeEvent.actionName === 'longpress') onHold?.();
      else onStep?.(nativeEvent.actionName === 'increment' ? 1 : -1);
    },
  };
}
