export interface HabitFormTipProps {
  tips: string[];
  visible: boolean;
  onDismiss: () => void;
}

export function HabitFormTip(_props: HabitFormTipProps) {
  return null;
}
