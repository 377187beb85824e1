import { type Dispatch, type SetStateAction, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CustomDialog } from '@/components/ui/dialogs';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { VoiceButton } from '@/components/voice';
import { useVoiceInput } from '@/hooks/voice/useVoiceInput';
import { cardLook } from './cardLook';

interface VoiceState {
  /** The field must wait for what is being said. */
  isVoiceBusy: boolean;
  isListening: boolean;
}

export const SILENT: VoiceState = { isVoiceBusy: false, isListening: false };

interface VoiceInputPanelProps {
  setMessage: Dispatch<SetStateAction<string>>;
  /** What is written outlives the composer. */
  isTextKept: boolean;
  isDisabled: boolean;
  onVoiceStateChange: (state: VoiceState) => void;
}

/** Opens below the field of the composer, to speak into it. */
export function VoiceInputPanel({
  setMessage,
  isTextKept,
  isDisabled,
  onVoiceStateChange,
}: VoiceInputPanelProps) {
  const { colors, currentTheme } = useThemeContext();
  const {
    isVoiceBusy,
    dialogConfig,
    closeDialog,
    handleVoiceButtonPress,
    handleVoicePressIn,
    handleVoicePressOut,
    ...shown
  } = useVoiceInput(setMessage, { isTextKept });
  const { isListening } = shown;
  useEffect(
    () => onVoiceStateChange({ isVoiceBusy, isListening }),
    [isVoiceBusy, isListening, onVoiceStateChange],
  );
  useEffect(() => () => onVoiceStateChange(SILENT), [onVoiceStateChange]);
  return (
    <>
      <VoiceButton
        {...shown}
        isDisabled={isDisabled}
        onPress={handleVoiceButtonPress}
        onPressIn={handleVoicePressIn}
        onPressOut={handleVoicePressOut}
        style={[styles.button, cardLook(colors, currentTheme)]}
      />
      <CustomDialog {...dialogConfig} onClose={closeDialog} />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: SPACE.s } });
