import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { AboveKeyboard } from '@/components/ui/screen';
import { useTheme } from '@/components/ui/theme';
import { dialogStyles, getDialogTheme } from './dialogTheme';
import { ModalLayer } from './ModalLayer';

export interface DialogFrameProps {
  visible: boolean;
  /** The back key, or Escape in a browser. */
  onRequestClose: () => void;
  /** A tap beside the card; without it such taps do nothing. */
  onBackdropPress?: () => void;
  label?: string;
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
  footer,
  leastHeight = 220,
  cardStyle,
  children,
}: DialogFrameProps) {
  const palette = getDialogTheme(useTheme().currentTheme === 'dark');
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
            </Animated.View>
          </View>
        </AboveKeyboard>
      </View>
    </ModalLayer>
  );
}

/** Touches that nothing else wants end here: beside the card they may close it, on the card they do nothing. */
const always = () => true;

const styles = StyleSheet.create({ body: { flexGrow: 0, flexShrink: 1 } });
