import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { Toast, type ToastProps } from './Toast';

const DURATION_MS = 4000;

interface HostedToastProps extends Omit<ToastProps, 'duration'> {
  turn: number;
}

/** What covers the screens. */
export interface Layer {
  name: symbol;
  turn: number;
}

interface ToastHost {
  toast: HostedToastProps;
  /** The layer on which the toast stands; none for the screens themselves. */
  layer: symbol | undefined;
  /** Returns what takes it away again. */
  addLayer: (name: symbol) => () => void;
  /** Returns what undoes it. */
  lower: (height: number) => () => void;
}

export const ToastHostContext = createContext<ToastHost | null>(null);

/** For layers that cover the screens, as dialogs do: without it a toast would lie beneath them. */
export function ToastLayer() {
  const host = useContext(ToastHostContext);
  const [layer] = useState(() => Symbol('layer'));
  const addLayer = host?.addLayer;
  useLayoutEffect(() => addLayer?.(layer), [addLayer, layer]);
  return host?.layer === layer ? <HostedToast {...host.toast} /> : null;
}

type Standing = Pick<HostedToastProps, 'type' | 'turn'>;

/** A complaint comes up over everything; what went well is not worth standing in front of a dialog that opened since. */
export const covers = (layer: Layer, { type, turn }: Standing): boolean =>
  type !== 'error' && type !== 'warning' && layer.turn > turn;

/** For what takes room above or below the header: toasts stand that much further down. */
export function useLowerToasts(height: number): void {
  const lower = useContext(ToastHostContext)?.lower;
  // A screen that is left without being drawn again ends its layout effects all the same.
  useLayoutEffect(() => lower?.(height), [lower, height]);
}

/** The app's toast on one layer. When a layer opens or closes under it, it goes on where it was. */
export function HostedToast(toast: HostedToastProps) {
  // Before the first toast nothing has to wait for its code.
  return toast.visible ? <Toast {...toast} duration={DURATION_MS} /> : null;
}
