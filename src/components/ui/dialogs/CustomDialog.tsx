export interface DialogButton {
  text: string;
  onPress: () => void;
}

export interface CustomDialogProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  message: string;
  icon?: string;
  /** The drawing brings its own colours; callers may still name one. */
  iconColor?: string;
  primaryButton?: DialogButton;
  secondaryButton?: DialogButton;
  dismissOnBackdrop?: boolean;
}

export function CustomDialog(_props: CustomDialogProps) {
  return null;
}
