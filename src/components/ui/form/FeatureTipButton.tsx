import { type GestureResponderEvent, Pressable } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';

interface FeatureTipButtonProps {
  /** Stop the event where the button lies in a heading that can be pressed too. */
  onPress: (event: GestureResponderEvent) => void;
  size?: number;
}

/** Brings a form's tips back, and sends them away again. */
export function FeatureTipButton({ onPress, size = 18 }: FeatureTipButtonProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={t('controls.tips')}
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [{ borderRadius: size / 2 }, pressed && { opacity: 0.5 }]}
    >
      <Glyph family="rounded" name="information-circle-outline" size={size} color={colors.textSecondary} />
    </Pressable>
  );
}
