import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface BubbleTailProps {
  side: 'left' | 'right';
  /** That of its bubble, so that both are one outline. */
  color: string;
}

/** The tip at a bubble's foot that points to whoever speaks. */
export function BubbleTail({ side, color }: BubbleTailProps) {
  return (
    <View style={[styles.tail, side === 'left' ? styles.left : styles.right]}>
      <Svg width={16} height={18} viewBox="0 0 16 18">
        <Path d={OUTLINE} fill={color} />
      </Svg>
    </View>
  );
}

const OUTLINE =
  'M8 0C8 7 9.5 12.5 15 17.2Q16 18 14.6 18C11.5 18 8 16 5 16.4C3.4 16.6 2.2 17.2 0.8 17.6L0.8 8Z';

const styles = StyleSheet.create({
  tail: { position: 'absolute', bottom: 0, width: 16, height: 18, pointerEvents: 'none' },
  left: { left: -8, transform: [{ scaleX: -1 }] },
  right: { right: -8 },
});
