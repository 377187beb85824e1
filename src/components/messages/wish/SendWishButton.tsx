/*
 * Draws the button at the foot of the wish form, with a gradient behind an icon and a label, or
 * behind a spinner while the wish is on its way. It holds no state: the form decides whether
 * sending is possible and does the work on a press.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { useWindowInsets } from '@/components/ui/screen';
import { RADIUS, readableOn, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface Props {
  /**
   * This alone enables the press. isSending changes only the looks, so a form that wants no second
   * press meanwhile has to pass false here.
   */
  canSend: boolean;
  isSending: boolean;
  onPress: () => void;
}

export function SendWishButton({ canSend, isSending, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Added to the padding, so the button stays above the system's bar at the bottom.
  const { bottom } = useWindowInsets();
  // Chosen to be readable on the first colour of the gradient and used for icon, label and
  // spinner.
  const ink = readableOn(colors.gradient.primary[0]);
  // While sending, the button stays at full strength even if canSend is false; only with both
  // false does it fade to 0.45. The pressed style comes last and therefore wins.
  return (
    <View style={[styles.foot, { paddingBottom: bottom + SPACE.l }]}>
      <Pressable
        role="button"
        disabled={!canSend}
        onPress={onPress}
        style={({ pressed }) => [
          styles.button,
          { opacity: canSend || isSending ? 1 : 0.45 },
          pressed && { opacity: 0.8 },
        ]}
      >
        <LinearGradient
          colors={colors.gradient.primary}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        {isSending ? (
          <Spinner color={ink} />
        ) : (
          <>
            <Glyph name="paper-plane" size={16} color={ink} />
            <Text style={[styles.text, { color: ink }]}>{t('profile.wish.send')}</Text>
          </>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The minimum height keeps the button from collapsing around the spinner, and the hidden overflow
 * cuts the gradient to the round ends.
 */
const styles = StyleSheet.create({
  foot: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 50,
    borderRadius: RADIUS.pill,
    overflow: 'hidden',
  },
  text: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
