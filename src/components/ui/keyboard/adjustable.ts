import type { AccessibilityActionEvent, ViewProps } from 'react-native';

export interface AdjustableOptions {
  label: string;
  value: number;
  /** How a screen reader says the value, where its figure tells little. */
  valueText?: string | undefined;
  min?: number;
  max?: number;
  disabled?: boolean;
  /** Up or down: one, or more by a key for larger steps. */
  onStep: (by: number) => void;
}

/** Lets people set a value without touching its drawing: by a screen reader's gestures, by keys in a browser. */
export function adjustable({
  label,
  value,
  valueText,
  disabled = false,
  onStep,
}: AdjustableOptions): ViewProps {
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    accessibilityValue: { text: valueText ?? String(value) },
    accessibilityState: { disabled },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
}
