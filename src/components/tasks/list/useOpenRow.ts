import { useCallback, useRef } from 'react';

type Close = () => void;

/** Sees to it that at most one row of a list shows its buttons. */
export function useOpenRow() {
  const open = useRef<Close | null>(null);
  const willOpen = useCallback((close: Close) => {
    if (open.current !== close) open.current?.();
    open.current = close;
  }, []);
  const didClose = useCallback((close: Close) => {
    if (open.current === close) open.current = null;
  }, []);
  const closeOpenRow = useCallback(() => {
    open.current?.();
    open.current = null;
  }, []);
  return { willOpen, didClose, closeOpenRow };
}
