import type { ReactNode } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { AboveKeyboard } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { dialogStyles, getDialogTheme } from './dialogTheme';
import { ModalLayer } from './ModalLayer';

interface DialogFrameProps {
  visible: boolean;
  /** The back key, or Escape in a browser. */
  onRequestClose: () => void;
  /** A tap beside the card; without it such taps do nothing. */
  onBackdropPress?: () => void;
  label?: string;
  /** Puts a cross into the corner of the card. */
  onCross?: () => void;
  /** Stays in sight below the body, however long that is. */
  footer?: ReactNode;
  /** The least height to which a low window may press the card. */
  leastHeight?: number;
  cardStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  children: ReactNode;
}

/** The paper card of every dialog: a body that scrolls when it must, over a footer that stays. */
export function DialogFrame({
  visible,
  onRequestClose,
  onBackdropPress,
  label,
  onCross,
  footer,
  leastHeight = 220,
  cardStyle,
  children,
}: DialogFrameProps) {
  const palette = getDialogTheme(useThemeContext().currentTheme === 'dark');
  const window = useWindowDimensions();
  const maxHeight = Math.max(leastHeight, window.height - 80);
  return (
    <ModalLayer visible={visible} onRequestClose={onRequestClose} label={label}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: palette.overlay }]}>
        <AboveKeyboard>
          <View
            testID="dialog-backdrop"
            onStartShouldSetResponder={always}
            onResponderRelease={onBackdropPress}
            style={dialogStyles.overlay}
          >
            <Animated.View
              onStartShouldSetResponder={always}
              style={[dialogStyles.card, { backgroundColor: palette.card, maxHeight }, cardStyle]}
            >
              <ScrollView
                style={styles.body}
                bounces={false}
                overScrollMode="never"
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
              >
                {children}
              </ScrollView>
              {footer}
              {onCross ? <Cross onPress={onCross} /> : null}
            </Animated.View>
          </View>
        </AboveKeyboard>
      </View>
    </ModalLayer>
  );
}

function Cross({ onPress }: { onPress: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-label={t('common.close')}
      hitSlop={12}
      onPress={onPress}
      style={({ pressed }) => [styles.cross, pressed && styles.pressed]}
    >
      <Glyph family="rounded" name="close" size={20} color={colors.textSecondary} />
    </Pressable>
  );
}

/** Touches that nothing else wants end here: beside the card they may close it, on the card they do nothing. */
const always = () => true;

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  cross: { position: 'absolute', top: 18, right: 18, borderRadius: 10 },
  pressed: { opacity: 0.6 },
});
