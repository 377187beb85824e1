export { Toast, type ToastProps } from './Toast';
export { ToastLayer } from './ToastLayer';
export { type ToastCalls, ToastProvider, useToast } from './ToastProvider';
export type { ToastType } from './toastLook';
