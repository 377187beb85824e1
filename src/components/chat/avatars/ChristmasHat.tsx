import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

interface ChristmasHatProps {
  /** Of the head that it sits on. */
  size: number;
  side: 'left' | 'right';
}

/** Sits askew on an avatar, and beyond its edge. */
export function ChristmasHat({ size, side }: ChristmasHatProps) {
  const box = { width: size * 1.2, height: size * 0.75, top: -(size * 0.4 + 5) };
  const beyond = -(size * 0.1 + 8);
  const place =
    side === 'right'
      ? { right: beyond, transform: [{ rotate: '15deg' }] }
      : { left: beyond, transform: [{ scaleX: -1 }, { rotate: '15deg' }] };
  return (
    <View style={[styles.hat, box, place]}>
      <Svg width="100%" height="100%" viewBox="0 0 48 30">
        <Path d="M9 23C11 9 19 2 28 3C36 4 41 9 42 17C38 12 35 12 34 14C36 17 37 20 37 23Z" fill="#D8433B" />
        <Path d="M34 14C35 12 38 12 42 17C40 9 35 5 29 5C33 8 34 11 34 14Z" fill="#B8332C" />
        <Rect x={6} y={21} width={34} height={7} rx={3.5} fill="#FFFFFF" stroke="#E3E0DC" strokeWidth={0.6} />
        <Circle cx={42} cy={18} r={4} fill="#FFFFFF" stroke="#E3E0DC" strokeWidth={0.6} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ hat: { position: 'absolute', zIndex: 1, pointerEvents: 'none' } });
