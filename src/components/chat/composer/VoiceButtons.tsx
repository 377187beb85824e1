import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { ComposerButton } from './ComposerButton';

interface VoiceButtonsProps {
  isOpen: boolean;
  isDisabled: boolean;
  onToggle: () => void;
  onCall?: () => void;
}

/** What stands in the place of "send" while there is nothing to send: speaking instead of writing. */
export function VoiceButtons({ isOpen, isDisabled, onToggle, onCall }: VoiceButtonsProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.buttons}>
      <ComposerButton
        label={t('chat.ux.a11y_voice_input')}
        aria-expanded={isOpen}
        disabled={isDisabled}
        dimmed={isDisabled}
        onPress={onToggle}
      >
        <Glyph
          family="rounded"
          name={isOpen ? 'mic' : 'mic-outline'}
          size={23}
          color={isOpen ? colors.text : colors.textSecondary}
        />
      </ComposerButton>
      {onCall ? (
        <ComposerButton
          label={t('chat.ux.a11y_voice_call')}
          color={colors.button.ink}
          disabled={isDisabled}
          dimmed={isDisabled}
          onPress={onCall}
        >
          <Svg width={20} height={20} viewBox="0 0 20 20">
            <Path d={SOUND_BARS} stroke="#FFFFFF" strokeWidth={2} strokeLinecap="round" />
          </Svg>
        </ComposerButton>
      ) : null}
    </View>
  );
}

const SOUND_BARS = 'M3 9v2M6.5 6v8M10 3v14M13.5 6v8M17 9v2';

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 4 } });
