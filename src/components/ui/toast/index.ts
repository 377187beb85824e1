// What shows a toast inside a dialog is imported from its file: the start does without it.
export { loadToasts, Toast } from './Toast';
export { ToastLayer, useLowerToasts } from './ToastLayer';
export { ToastProvider, useToast } from './ToastProvider';
export type { ToastCalls } from './toastHost';
export type { ToastType } from './toastLook';
