import { OnceOpened } from '@/components/shell/OnceOpened';
import { DialogButtons } from './DialogButtons';
import { DialogFrame } from './DialogFrame';
import { DialogMessage } from './DialogMessage';
import { doodleFor } from './doodleFor';
import { PillButton } from './PillButton';
import { useArrival } from './useArrival';

export interface DialogButton {
  text: string;
  onPress: () => void;
}

export interface CustomDialogProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  message: string;
  /** The name of a small icon; it chooses the drawing. */
  icon?: string;
  /** The drawing brings its own colours; callers may still name one. */
  iconColor?: string;
  primaryButton?: DialogButton;
  secondaryButton?: DialogButton;
  dismissOnBackdrop?: boolean;
}

/** A notice or a choice under a drawing. It never closes itself: the caller shows and hides it. */
export function CustomDialog(props: CustomDialogProps) {
  return (
    <OnceOpened isOpen={props.visible}>
      <OpenedDialog {...props} />
    </OnceOpened>
  );
}

function OpenedDialog({
  visible,
  onClose,
  title,
  message,
  icon = 'info-circle',
  primaryButton,
  secondaryButton,
  dismissOnBackdrop = false,
}: CustomDialogProps) {
  const doodle = doodleFor(icon);
  const arrival = useArrival(visible);
  const buttons = (primaryButton || secondaryButton) && (
    <DialogButtons>
      {secondaryButton ? <PillButton kind="secondary" {...secondaryButton} /> : null}
      {primaryButton ? (
        <PillButton kind={doodle === 'trash' ? 'destructive' : 'primary'} {...primaryButton} />
      ) : null}
    </DialogButtons>
  );
  return (
    <DialogFrame
      visible={visible}
      label={title}
      onRequestClose={onClose}
      onBackdropPress={dismissOnBackdrop ? onClose : undefined}
      footer={buttons}
      leastHeight={320}
      cardStyle={arrival}
    >
      <DialogMessage doodle={doodle} title={title} message={message} />
    </DialogFrame>
  );
}
