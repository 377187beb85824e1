import { createContext, type ReactNode, useContext, useState } from 'react';
import { clock } from '@/platform/clock';
import { HostedToast, ToastHostContext } from './ToastLayer';
import type { ToastType } from './toastLook';

export interface ToastCalls {
  showSuccess: (title: string, message?: string) => void;
  showError: (title: string, message?: string) => void;
  showInfo: (title: string, message?: string) => void;
  showWarning: (title: string, message?: string) => void;
}

const ToastContext = createContext<ToastCalls | null>(null);

/** Shows one short notice at a time over every screen; a newer one takes the place of the older. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [toast, setToast] = useState({
    visible: false,
    type: 'info' as ToastType,
    title: '',
    message: '',
    since: 0,
  });
  const [layers, setLayers] = useState<readonly symbol[]>([]);
  const [calls] = useState<ToastCalls>(() => {
    const show = (type: ToastType) => (title: string, message?: string) => {
      const now = clock.now();
      setToast(({ visible, since }) => ({
        visible: true,
        type,
        title,
        message: message ?? '',
        since: visible ? since : now,
      }));
    };
    return {
      showSuccess: show('success'),
      showError: show('error'),
      showInfo: show('info'),
      showWarning: show('warning'),
    };
  });
  const [addLayer] = useState(() => (layer: symbol) => {
    setLayers((below) => [...below, layer]);
    return () => setLayers((all) => all.filter((other) => other !== layer));
  });
  const onClose = () => setToast((shown) => ({ ...shown, visible: false }));
  return (
    <ToastContext value={calls}>
      <ToastHostContext value={{ toast, onClose, top: layers.at(-1), addLayer }}>{children}</ToastHostContext>
      {layers.length === 0 ? <HostedToast toast={toast} onClose={onClose} /> : null}
    </ToastContext>
  );
}

export function useToast(): ToastCalls {
  const calls = useContext(ToastContext);
  if (!calls) throw new Error('useToast must be used within a ToastProvider');
  return calls;
}
