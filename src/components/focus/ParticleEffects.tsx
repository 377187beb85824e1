import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  visible: boolean;
  /** How much the screen takes on the colour of the cards, from 0 to 0.3. */
  breathingAnimation: SharedValue<number>;
}

/** Lets the whole screen breathe behind a running timer. */
export function ParticleEffects({ visible, ...layer }: Props) {
  return visible ? <Breath {...layer} /> : null;
}

function Breath({ breathingAnimation }: Omit<Props, 'visible'>) {
  const { colors } = useThemeContext();
  const breath = useAnimatedStyle(() => ({ opacity: breathingAnimation.value }));
  return <Animated.View style={[styles.layer, { backgroundColor: colors.card.background }, breath]} />;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
