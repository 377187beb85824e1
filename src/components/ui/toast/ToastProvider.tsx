import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { HostedToast, ToastHostContext } from './ToastLayer';
import { createToastHost, type ToastCalls } from './toastHost';

const ToastContext = createContext<ToastCalls | null>(null);

/** Shows one short notice at a time over every screen; a newer one takes the place of the older. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const [host] = useState(createToastHost);
  useEffect(() => onSignOutWipe(host.closeNews), [host]);
  return (
    <ToastContext value={host.calls}>
      <ToastHostContext value={host}>{children}</ToastHostContext>
      <HostedToast host={host} />
    </ToastContext>
  );
}

export function useToast(): ToastCalls {
  const calls = useContext(ToastContext);
  if (!calls) throw new Error('useToast must be used within a ToastProvider');
  return calls;
}
