export interface DateTimePickerModalProps {
  visible: boolean;
  mode: 'date' | 'time';
  value: Date;
  title?: string;
  minimumDate?: Date;
  maximumDate?: Date;
  disableOutOfRange?: boolean;
  confirmLabel: string;
  cancelLabel: string;
  onCancel: () => void;
  onConfirm: (date: Date) => void;
}

export function DateTimePickerModal(_props: DateTimePickerModalProps) {
  return null;
}
