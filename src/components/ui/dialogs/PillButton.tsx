import { Text } from 'react-native';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';
import { dialogStyles, getDialogTheme } from './dialogTheme';

interface PillButtonProps {
  text: string;
  onPress: () => void;
  /** Before the text. */
  icon?: RoundedGlyph;
  /**
   * Filled for what the dialog is about, outlined for the way out, destructive for what can't be undone. Where a
   * dialog offers a lesser and a greater loss, the lesser is outlined, and the way out is plain text.
   */
  kind?: 'primary' | 'secondary' | 'destructive' | 'destructiveOutline' | 'plain';
  /** Drawn faintly, but for the way out. */
  disabled?: boolean;
  faintOpacity?: number;
  /** Its work runs. */
  busy?: boolean;
  testID?: string;
}

/** One of the buttons that share the row at the foot of a dialog. */
export function PillButton({
  text,
  onPress,
  icon,
  kind = 'primary',
  disabled,
  faintOpacity = 0.6,
  busy,
  testID,
}: PillButtonProps) {
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  const [fill, label] = {
    primary: [palette.primaryBg, palette.primaryText],
    secondary: ['transparent', palette.secondaryText],
    destructive: [palette.destructiveBg, palette.destructiveText],
    destructiveOutline: ['transparent', palette.error],
    plain: ['transparent', colors.textSecondary],
  }[kind];
  const outline = (kind === 'secondary' || kind === 'destructiveOutline') && [
    dialogStyles.secondaryButton,
    { borderColor: palette.secondaryBorder },
  ];
  const isFaint = disabled && kind !== 'secondary';
  return (
    <PressableScale
      scaleTo={0.97}
      role="button"
      aria-busy={busy}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[dialogStyles.button, { backgroundColor: fill }, outline, isFaint && { opacity: faintOpacity }]}
    >
      {icon ? <Glyph family="rounded" name={icon} size={15} color={label} /> : null}
      <Text style={[dialogStyles.buttonText, { color: label }]}>{text}</Text>
    </PressableScale>
  );
}
