export { AlertHost, showAlert } from './alerts';
export type { AlertChoice } from './alertTypes';
export { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';
export { CustomDialog, type CustomDialogProps, type DialogButton } from './CustomDialog';
export { type DialogTheme, dialogStyles, getDialogTheme } from './dialogTheme';
