export { Toast, type ToastProps, type ToastType } from './Toast';
export { type ToastCalls, ToastProvider, useToast } from './ToastProvider';
