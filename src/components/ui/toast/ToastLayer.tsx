import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { MOTION_DURATION } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
import { Toast, type ToastProps } from './Toast';

const DURATION_MS = 4000;

interface HostedToastProps {
  toast: Pick<ToastProps, 'visible' | 'type' | 'title' | 'message'> & {
    /** When it came into view. */
    since: number;
  };
  onClose: () => void;
}

interface ToastHost extends HostedToastProps {
  /** The topmost of the layers that cover the screens. */
  top: symbol | undefined;
  /** Returns what takes it away again. */
  addLayer: (layer: symbol) => () => void;
}

export const ToastHostContext = createContext<ToastHost | null>(null);

/** For layers that cover the screens, as dialogs do: without it a toast would lie beneath them. */
export function ToastLayer() {
  const host = useContext(ToastHostContext);
  const [layer] = useState(() => Symbol('layer'));
  const addLayer = host?.addLayer;
  useLayoutEffect(() => addLayer?.(layer), [addLayer, layer]);
  return host?.top === layer ? <HostedToast toast={host.toast} onClose={host.onClose} /> : null;
}

/** The app's toast on one layer. When a layer opens or closes under it, it goes on where it was. */
export function HostedToast({ toast, onClose }: HostedToastProps) {
  const [moved] = useState(() => ({
    since: toast.since,
    age: toast.visible ? clock.now() - toast.since : 0,
  }));
  const { since, ...shown } = toast;
  const age = since === moved.since ? moved.age : 0;
  // Before the first toast nothing has to wait for its code.
  if (since === 0) return null;
  return (
    <Toast {...shown} duration={DURATION_MS - age} settled={age > MOTION_DURATION.enter} onClose={onClose} />
  );
}
