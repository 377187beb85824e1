import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, DialogFrame, DialogMessage, PillButton, useArrival } from '@/components/ui/dialogs';
import { VoiceNoteField } from '@/components/voice';
import type { FocusCompletionDialogProps } from './props';

/** Asks what was done, in a few typed or spoken words. */
export function FocusCompletionDialog(props: FocusCompletionDialogProps) {
  const { visible, onClose, onSubmit, isLoading = false, autoFocus = true } = props;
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
  const summary = text.trim();
  const title = props.title ?? t('focus.focus_complete_title');
  const skip = () => {
    setIsAnswered(true);
    onClose();
  };
  const submit = () => {
    setIsAnswered(true);
    onSubmit(summary);
  };
  const leave = () => {
    if ((summary === '' && !isSpeaking) || isLoading) skip();
  };

  return (
    <DialogFrame
      visible={visible}
      label={title}
      onRequestClose={leave}
      onBackdropPress={props.dismissOnBackdrop ? leave : undefined}
      cardStyle={arrival}
      footer={
        <DialogButtons>
          <PillButton kind="secondary" text={t('focus.skip')} disabled={isLoading} onPress={skip} />
          <PillButton
            text={isLoading ? t('profile.processing') : (props.submitLabel ?? t('focus.share_achievement'))}
            busy={isLoading}
            disabled={summary === '' || isSpeaking || isLoading}
            faintOpacity={0.4}
            onPress={submit}
          />
        </DialogButtons>
      }
    >
      {/* A browser puts the focus on the first thing that takes it; in the field it would open the keyboard. */}
      <View tabIndex={-1} style={styles.message}>
        <DialogMessage
          doodle="sparkle"
          title={title}
          message={props.subtitle ?? t('focus.focus_complete_subtitle')}
        />
      </View>
      <VoiceNoteField
        text={text}
        setText={setText}
        label={t('tasks.completion_note.note_label')}
        placeholder={props.placeholder ?? t('focus.focus_summary_prompt')}
        autoFocus={autoFocus}
        isDisabled={isLoading}
        onBusyChange={setIsSpeaking}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ message: { outlineWidth: 0 } });
