// What shows a toast inside a dialog is imported from its file: the start does without it.
export { loadToasts, Toast } from './Toast';
export { ToastLayer, useLowerToasts } from './ToastLayer';
export { type ToastCalls, ToastProvider, useToast } from './ToastProvider';
export type { ToastType } from './toastLook';
