import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { MOTION_DURATION, MOTION_EASING, useReduceMotion } from '@/components/ui/motion';
import { DialogButtons } from './DialogButtons';
import { DialogFrame } from './DialogFrame';
import { DialogMessage } from './DialogMessage';
import { doodleFor } from './doodleFor';
import { PillButton } from './PillButton';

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
export function CustomDialog({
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

function useArrival(visible: boolean) {
  const still = useReduceMotion();
  const shown = useSharedValue(0);
  useEffect(() => {
    const target = visible ? 1 : 0;
    const step = visible ? 'enter' : 'exit';
    const motion = { duration: MOTION_DURATION[step], easing: MOTION_EASING[step] };
    shown.set(still ? target : withTiming(target, motion));
  }, [visible, still, shown]);
  return useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ scale: 0.9 + 0.1 * shown.value }],
  }));
}
