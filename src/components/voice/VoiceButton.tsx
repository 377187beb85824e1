/*
 * Shows the state of a voice recording that its owner controls through useVoiceInput; nothing is
 * recorded or stored here. The button is a spinner while speech is transcribed, a row of moving
 * bars while listening, and otherwise an icon with a label. Press events go straight to the
 * callbacks, and the new state comes back as props.
 */
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { useVoiceInput } from '@/hooks/voice/useVoiceInput';
import { AudioWaveform } from './AudioWaveform';
import { FloatingWaveform } from './FloatingWaveform';

interface VoiceButtonProps
  extends Pick<
    ReturnType<typeof useVoiceInput>,
    | 'isListening'
    | 'isTranscribing'
    | 'permissionStatus'
    | 'audioLevel'
    | 'partialTranscript'
    | 'showTooShortHint'
  > {
  /**
   * Runs after a short tap and also, by way of onLongPress, once a press has lasted 150 ms. In
   * both cases onPressIn has been called before it.
   */
  onPress: () => void;
  onPressIn: () => void;
  onPressOut: () => void;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of its text; left out, that of the screen. */
  color?: string;
}

/** Is held while somebody speaks; a card over the screen then shows that they are heard. */
export function VoiceButton({
  isListening,
  isTranscribing,
  permissionStatus,
  audioLevel,
  partialTranscript,
  showTooShortHint,
  onPress,
  onPressIn,
  onPressOut,
  isDisabled = false,
  style,
  color,
}: VoiceButtonProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // The hook renders again when the window changes, so the overlay still fits after a rotation.
  const { height } = useWindowDimensions();
  const isDark = currentTheme === 'dark';

  // This stands after the hooks, since React needs them to run in the same order on every render.
  // The button and the overlay are both gone meanwhile, so no press can reach the callbacks.
  if (isTranscribing) {
    return (
      <View role="status" aria-label={t('chat.transcribing')} style={[styles.button, style]}>
        <Spinner color={color ?? colors.textSecondary} />
      </View>
    );
  }

  // The hint about a short recording goes before a denied permission when both apply. While the
  // bars replace the visible text, this label still names the button for screen readers.
  const label = showTooShortHint
    ? t('chat.recording_too_short')
    : permissionStatus === 'denied'
      ? t('chat.permission_denied')
      : t('chat.hold_to_speak');
  // Listening wins over the hint here. Without either, fill is undefined and a background from the
  // caller's style stays.
  const fill = isListening ? colors.status.error : showTooShortHint ? colors.status.warning : undefined;
  // On the warning colour the ink is a fixed dark tone, in both themes and whatever color was
  // passed.
  const ink = showTooShortHint ? '#111827' : (color ?? colors.text);
  // The overlay is a sibling of the button, so it is placed against the view that holds both, and
  // the style passed in doesn't move it.
  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        disabled={isDisabled}
        onPressIn={onPressIn}
        onPressOut={onPressOut}
        onPress={onPress}
        // A press that lasts asks for the microphone as well, and a browser opens no menu on it.
        onLongPress={onPress}
        delayLongPress={150}
        pressRetentionOffset={10}
        style={[styles.button, style, fill && { backgroundColor: fill }, isDisabled && styles.disabled]}
      >
        {isListening ? (
          <AudioWaveform isActive audioLevel={audioLevel} barCount={7} barSpacing={4} maxHeight={32} />
        ) : (
          <>
            <Glyph family="rounded" name={showTooShortHint ? 'alert-circle' : 'mic'} size={20} color={ink} />
            <Text numberOfLines={1} style={[styles.label, { color: ink }]}>
              {label}
            </Text>
          </>
        )}
      </Pressable>
      <View style={[styles.overlay, { height }]}>
        <FloatingWaveform
          isActive={isListening}
          audioLevel={audioLevel}
          backgroundColor={isDark ? 'rgba(55, 65, 81, 0.98)' : 'rgba(255, 255, 255, 0.98)'}
          waveColor={isDark ? '#FFFFFF' : '#000000'}
          partialTranscript={partialTranscript}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    height: 48,
    paddingHorizontal: SPACE.l,
    borderRadius: 24,
    userSelect: 'none',
  },
  disabled: { opacity: 0.6 },
  label: { flexShrink: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
  // As high as the screen, from its foot up. A window of its own would take the focus away from the held button.
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
