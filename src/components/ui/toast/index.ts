export { InlineToast, type InlineToastProps } from './InlineToast';
export { loadToasts, Toast, type ToastProps } from './Toast';
export { ToastFree } from './ToastFree';
export { ToastLayer, useLowerToasts } from './ToastLayer';
export { type ToastCalls, ToastProvider, useToast } from './ToastProvider';
export type { ToastType } from './toastLook';
export { useInlineToast } from './useInlineToast';
