import { createContext, type ReactNode, useContext, useState } from 'react';
import { Toast } from './Toast';
import type { ToastType } from './toastLook';

export interface ToastCalls {
  showSuccess: (title: string, message?: string) => void;
  showError: (title: string, message?: string) => void;
  showInfo: (title: string, message?: string) => void;
  showWarning: (title: string, message?: string) => void;
}

const DURATION_MS = 4000;

const ToastContext = createContext<ToastCalls | null>(null);

/** Shows one short notice at a time over every screen; a newer one takes the place of the older. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState({ visible: false, type: 'info' as ToastType, title: '', message: '' });
  const [calls] = useState<ToastCalls>(() => {
    const show = (type: ToastType) => (title: string, message?: string) =>
      setState({ visible: true, type, title, message: message ?? '' });
    return {
      showSuccess: show('success'),
      showError: show('error'),
      showInfo: show('info'),
      showWarning: show('warning'),
    };
  });
  const close = () => setState((shown) => ({ ...shown, visible: false }));
  return (
    <ToastContext value={calls}>
      {children}
      <Toast {...state} duration={DURATION_MS} onClose={close} />
    </ToastContext>
  );
}

export function useToast(): ToastCalls {
  const calls = useContext(ToastContext);
  if (!calls) throw new Error('useToast must be used within a ToastProvider');
  return calls;
}
