export { showAlert } from './alerts';
// BottomSheet and TitledSheet are imported from their files: their gestures would make the start heavier.
export { ConfirmDialog } from './ConfirmDialog';
export { CustomDialog, type CustomDialogProps, type DialogButton } from './CustomDialog';
export { DialogButtons } from './DialogButtons';
export { DialogFrame } from './DialogFrame';
export { DialogMessage } from './DialogMessage';
export { type DialogTheme, dialogStyles, getDialogTheme } from './dialogTheme';
export { doodleFor } from './doodleFor';
export { ModalLayer } from './ModalLayer';
export { PillButton } from './PillButton';
export { strayTaps } from './strayTaps';
export { useArrival } from './useArrival';
