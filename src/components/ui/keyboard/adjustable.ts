import type { AccessibilityActionEvent, ViewProps } from 'react-native';

export interface AdjustableOptions {
  label: string;
  value: number;
  /** Up or down: one, or more by a key for larger steps. */
  onStep: (by: number) => void;
}

/** Lets people set a value without touching its drawing: by a screen reader's gestures, by keys in a browser. */
export function adjustable({ label, value, onStep }: AdjustableOptions): ViewProps {
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    accessibilityValue: { text: String(value) },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
}
