/*
 * Puts a text field above a microphone button, and both write to the same text, which the caller
 * owns. The button starts and stops useVoiceInput, whose state decides what is locked, which icon
 * is shown and whether the wave is drawn. The parent hears through onBusyChange when speech is
 * under way, so that it can hold back its own actions, as NoteDialog does with its submit button.
 */
import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { CustomDialog, dialogStyles, getDialogTheme } from '@/components/ui/dialogs';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';
import { useVoiceInput } from '@/hooks/voice/useVoiceInput';
import { SineWaveform } from './SineWaveform';

interface Props {
  text: string;
  /**
   * It goes to useVoiceInput as well as to the text field, so it must accept what a state setter
   * accepts: a string or a function of the previous text.
   */
  setText: Dispatch<SetStateAction<string>>;
  label: string;
  placeholder: string;
  autoFocus?: boolean;
  isDisabled?: boolean;
  /** Something is being said that isn't in the text yet. */
  onBusyChange: (isBusy: boolean) => void;
}

/** Takes a few sentences in a dialog, typed or spoken. */
export function VoiceNoteField({ text, setText, label, placeholder, onBusyChange, ...field }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  const voice = useVoiceInput(setText, { forceBatch: true });
  const { isVoiceBusy, isListening, isTranscribing } = voice;
  // It stays 0 until the first layout, and the wave waits for that: SineWaveform needs its width
  // as a number. It is rounded, so tiny differences in layout cause no new render.
  const [width, setWidth] = useState(0);
  // This also reports once on mount. Pass a stable function such as a state setter, because a new
  // one on each render would be called after each render.
  useEffect(() => onBusyChange(isVoiceBusy), [isVoiceBusy, onBusyChange]);

  const press = () => {
    // Until the microphone is granted, a tap goes no further than this handler and starts no
    // recording through handleVoicePressIn.
    if (voice.permissionStatus !== 'granted') return voice.handleVoiceButtonPress();
    // The handlers for pressing in and letting go serve as a switch here: one tap begins, the next
    // one ends, and nobody has to hold the button.
    void (isListening ? voice.handleVoicePressOut() : voice.handleVoicePressIn());
  };

  const box = { backgroundColor: palette.field, borderColor: palette.fieldBorder };
  const button = isListening ? { backgroundColor: palette.primaryBg, borderColor: palette.primaryBg } : box;
  // The icon changes its colour together with the button's fill, so that it stands out against
  // primaryBg while listening.
  const sign = isListening ? palette.primaryText : colors.text;
  return (
    <>
      <TextInput
        multiline
        numberOfLines={3}
        autoFocus={field.autoFocus}
        editable={!isVoiceBusy}
        accessibilityLabel={label}
        placeholder={isListening ? t('chat.transcribing') : placeholder}
        placeholderTextColor={palette.placeholder}
        value={text}
        onChangeText={setText}
        style={[dialogStyles.field, styles.field, box, { color: colors.text }]}
      />
      <View style={styles.voice}>
        <View
          onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
          style={styles.wave}
        >
          {isListening && width > 0 ? (
            <SineWaveform audioLevel={voice.audioLevel} color={colors.text} width={width} height={40} />
          ) : null}
        </View>
        <PressableScale
          role="button"
          aria-label={t('chat.ux.a11y_voice_input')}
          aria-pressed={isListening}
          aria-busy={isTranscribing}
          disabled={field.isDisabled || isTranscribing}
          onPress={press}
          style={[styles.button, button]}
        >
          {isTranscribing ? (
            <Spinner size="small" color={colors.text} />
          ) : (
            <Glyph family="rounded" name={isListening ? 'stop' : 'mic'} size={20} color={sign} />
          )}
        </PressableScale>
      </View>
      <CustomDialog {...voice.dialogConfig} onClose={voice.closeDialog} />
    </>
  );
}

/**
 * The wave's box keeps its height of 40 when it is empty, so the dialog doesn't jump when
 * listening starts or stops.
 */
const styles = StyleSheet.create({
  field: { marginTop: 16, marginHorizontal: 4, minHeight: 96, maxHeight: 200, textAlignVertical: 'top' },
  voice: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, marginHorizontal: 4 },
  wave: { flex: 1, height: 40 },
  button: {
    width: 50,
    height: 50,
    borderRadius: 25,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
