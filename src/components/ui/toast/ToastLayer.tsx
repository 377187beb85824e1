import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { Toast } from './Toast';
import type { ToastHost } from './toastHost';

const DURATION_MS = 4000;

export const ToastHostContext = createContext<ToastHost | null>(null);

/** For layers that cover the screens, as dialogs do: without it a toast would lie beneath them. */
export function ToastLayer() {
  const host = useContext(ToastHostContext);
  const [layer] = useState(() => Symbol('layer'));
  useLayoutEffect(() => host?.addLayer(layer), [host, layer]);
  return host ? <HostedToast host={host} layer={layer} /> : null;
}

/** For what takes room above or below the header: toasts stand that much further down. */
export function useLowerToasts(height: number): void {
  const host = useContext(ToastHostContext);
  // A screen that is left without being drawn again ends its layout effects all the same.
  useLayoutEffect(() => host?.lower(height), [host, height]);
}

/**
 * The app's toast on one layer; left out, that is the screens themselves. When a layer opens or closes under it, it goes
 * on where it was.
 */
export function HostedToast({ host, layer }: { host: ToastHost; layer?: symbol }) {
  const [{ shown, lower, layers }, setStanding] = useState(host.store.getState);
  // As a state it comes together with what else has changed: read by `useStore` it would say that something is done while
  // the screen still shows it under way.
  useLayoutEffect(() => {
    setStanding(host.store.getState());
    return host.store.subscribe(setStanding);
  }, [host]);
  const isHere = layers.at(-1)?.name === layer;
  // Before the first toast nothing has to wait for its code.
  if (!isHere || !shown.visible) return null;
  return <Toast {...shown} lower={lower} duration={DURATION_MS} onClose={host.close} />;
}
