import { useState } from 'react';
import type { ToastType } from './toastLook';

const HIDDEN = { visible: false, type: 'info' as ToastType, title: '', message: '' };

/** The state of an `InlineToast`. A text that comes while one is shown takes its place for the rest of its time. */
export function useInlineToast() {
  const [toast, setToast] = useState(HIDDEN);
  const [calls] = useState(() => ({
    showToast: (type: ToastType, title: string, message = '') =>
      setToast({ visible: true, type, title, message }),
    hideToast: () => setToast((last) => ({ ...last, visible: false })),
  }));
  return { toast, ...calls };
}
