export type ToastType = 'success' | 'error' | 'info' | 'warning';

export interface ToastProps {
  visible: boolean;
  title?: string;
  message?: string;
  type: ToastType;
  duration?: number;
  onClose: () => void;
}

export function Toast(_props: ToastProps) {
  return null;
}
