import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { TAIL_OUTLINE } from './tailOutline';

export interface BubbleTailProps {
  side: 'left' | 'right';
  /** That of its bubble, so that both are one outline. */
  color: string;
}

/** The tip at a bubble's foot that points to whoever speaks. */
export function BubbleTail({ side, color }: BubbleTailProps) {
  return (
    <View style={[styles.tail, side === 'left' ? styles.left : styles.right]}>
      <Svg width={16} height={18} viewBox="0 0 16 18">
        <Path d={TAIL_OUTLINE} fill={color} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  tail: { position: 'absolute', bottom: 0, width: 16, height: 18, pointerEvents: 'none' },
  left: { left: -8, transform: [{ scaleX: -1 }] },
  right: { right: -8 },
});
