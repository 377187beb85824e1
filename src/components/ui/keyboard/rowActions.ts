import type { AccessibilityActionEvent, ViewProps } from 'react-native';

export interface RowAction {
  label: string;
  /** In a browser. */
  key: 'Delete' | 'F2' | 'ArrowLeft' | 'ArrowRight' | 'ArrowUp' | 'ArrowDown';
  run: () => void;
}

/** What a finger reaches by sliding a row, for people who use a screen reader or have keys only. */
export const rowActions = (actions: readonly RowAction[]): ViewProps => ({
  accessibilityActions: actions.map(({ key, label }) => ({ name: key, label })),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    actions.find(({ key }) => key === nativeEvent.actionName)?.run(),
});
