import { StyleSheet } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import type { FocusButtonProps } from './props';

/** Starts to focus: a large sign by itself, or a small round button in a row. */
export function FocusButton(props: FocusButtonProps) {
  const { onPress, size = 48, icon = 'play-circle', color, variant = 'default', label } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isLarge = variant === 'default';
  const isAccent = variant === 'accent';
  const fill = isAccent ? colors.button.primary : withAlpha(colors.text, 0x10);
  return (
    <PressableScale
      role="button"
      aria-label={label ?? t('focus.start_focus')}
      scaleTo={0.9}
      hitSlop={isLarge ? 10 : 12}
      onPress={onPress}
      style={isLarge ? { borderRadius: size / 2 } : [styles.small, { backgroundColor: fill }]}
    >
      {isLarge ? (
        <Glyph name={icon} size={size} color={color ?? colors.button.primary} />
      ) : (
        <Glyph
          family="rounded"
          name="play"
          size={15}
          color={isAccent ? '#FFFFFF' : colors.textSecondary}
          style={styles.triangle}
        />
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  small: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  // By its weight it stands in the middle only then.
  triangle: { marginLeft: 2 },
});
