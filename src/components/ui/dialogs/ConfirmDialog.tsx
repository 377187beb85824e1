export interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  message: string;
  confirmText?: string;
  cancelText?: string;
  onConfirm: () => void;
  onCancel: () => void;
  type?: 'default' | 'danger' | 'success';
  loading?: boolean;
  showCancelButton?: boolean;
}

export function ConfirmDialog(_props: ConfirmDialogProps) {
  return null;
}
