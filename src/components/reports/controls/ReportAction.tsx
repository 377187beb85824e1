import { Pressable, StyleSheet, Text } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { RADIUS, readableOn, SPACE, TOUCH_HEIGHT, useInk, useThemeContext } from '@/components/ui/theme';

interface Props {
  text: string;
  icon: RoundedGlyph;
  color: string;
  /** Filled for what is there already, else outlined. */
  isFilled: boolean;
  isBusy: boolean;
  onPress: () => void;
}

/** Opens a report, or has it written. */
export function ReportAction({ text, icon, color, isFilled, isBusy, onPress }: Props) {
  const { colors } = useThemeContext();
  const ink = useInk()(color);
  const label = isFilled ? readableOn(color) : ink;
  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { borderColor: color, backgroundColor: isFilled ? color : colors.card.background },
        pressed && styles.pressed,
      ]}
    >
      {isBusy ? (
        <Spinner size="small" color={label} />
      ) : (
        <Glyph family="rounded" name={icon} size={18} color={label} />
      )}
      <Text style={[styles.text, { color: label }]}>{text}</Text>
    </Pressable>
  );
}

/** In its place until it is known whether there is a report. */
export function ReportCheck({ text }: { text: string }) {
  const { colors } = useThemeContext();
  const { background, border } = colors.card;
  return (
    <Text
      aria-busy
      style={[
        styles.button,
        styles.check,
        { backgroundColor: background, borderColor: border, color: colors.textSecondary },
      ]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderWidth: 1,
    borderRadius: RADIUS.pill,
  },
  pressed: { opacity: 0.8 },
  text: { fontSize: 15, fontWeight: '600', flexShrink: 1 },
  check: { lineHeight: 26, textAlign: 'center', opacity: 0.7 },
});
