import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, PillButton, useArrival } from '@/components/ui/dialogs';
import { VoiceNoteField } from './VoiceNoteField';

interface NoteDialogProps {
  visible: boolean;
  /** What it is called by screen readers. */
  label: string;
  /** "Skip", and the phone's back while nothing is written: words don't go by a slip of the finger. */
  onClose: () => void;
  /** Gets the trimmed text, which is never empty. The host hides the dialog. */
  onSubmit: (note: string) => void;
  submitLabel: string;
  placeholder: string;
  /** The host is saving. */
  isLoading?: boolean;
  /** It goes by itself then, unless something is written here. */
  isAnsweredElsewhere?: boolean;
  autoFocus?: boolean;
  /** A tap beside the card is a "Skip", too, while nothing is written. */
  dismissOnBackdrop?: boolean;
  /** Above the field. */
  children: ReactNode;
}

/** Asks for a few typed or spoken words about something that is done. */
export function NoteDialog({
  visible,
  label,
  onClose,
  onSubmit,
  submitLabel,
  placeholder,
  isLoading = false,
  isAnsweredElsewhere = false,
  autoFocus = true,
  dismissOnBackdrop,
  children,
}: NoteDialogProps) {
  const { t } = useLocalization();
  const [text, setText] = useState('');
  const [isSpeaking, setIsSpeaking] = useState(false);
  const [wasVisible, setWasVisible] = useState(false);
  const [isAnswered, setIsAnswered] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    // What was being written when another screen came in front is still there.
    if (visible && isAnswered) {
      setIsAnswered(false);
      setText('');
    }
  }
  const arrival = useArrival(visible, 0.8);
  const note = text.trim();
  const skip = () => {
    setIsAnswered(true);
    onClose();
  };
  const submit = () => {
    setIsAnswered(true);
    onSubmit(note);
  };
  const leave = () => {
    if ((note === '' && !isSpeaking) || isLoading) skip();
  };
  const giveWay = useEffectEvent(leave);
  useEffect(() => {
    if (isAnsweredElsewhere) giveWay();
  }, [isAnsweredElsewhere]);

  return (
    <DialogFrame
      visible={visible}
      label={label}
      onRequestClose={leave}
      onBackdropPress={dismissOnBackdrop ? leave : undefined}
      cardStyle={arrival}
      footer={
        <DialogButtons>
          <PillButton kind="secondary" text={t('focus.skip')} disabled={isLoading} onPress={skip} />
          <PillButton
            text={isLoading ? t('profile.processing') : submitLabel}
            busy={isLoading}
            disabled={note === '' || isSpeaking || isLoading}
            faintOpacity={0.4}
            onPress={submit}
          />
        </DialogButtons>
      }
    >
      {/* A browser puts the focus on the first thing that takes it; in the field it would open the keyboard. */}
      <View tabIndex={-1} style={styles.head}>
        {children}
      </View>
      <VoiceNoteField
        text={text}
        setText={setText}
        label={t('tasks.completion_note.note_label')}
        placeholder={placeholder}
        autoFocus={autoFocus}
        isDisabled={isLoading}
        onBusyChange={setIsSpeaking}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ head: { outlineWidth: 0 } });
