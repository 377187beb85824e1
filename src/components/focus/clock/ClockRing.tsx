import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { type ClockMeasures, RING_WIDTH } from './clockLook';
import { arcPath, ringSegmentPath } from './clockShapes';

interface ClockRingProps {
  measures: ClockMeasures;
  /** Where it starts: at the minute hand. */
  start: number;
  left: number;
  passed: number;
  color: string;
  opacity: number;
}

/** The time that is left, as a ring on the clock, and dashed before it the time that has passed. */
export function ClockRing({ measures, start, left, passed, color, opacity }: ClockRingProps) {
  const { size, centre, face, ring } = measures;
  const band = () => ringSegmentPath(centre, face - 0.5, face - 13.5, start - passed, passed);
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <Svg width={size} height={size}>
        {passed > LEAST_SWEEP ? (
          <Path d={band()} stroke={color} strokeWidth={1} strokeDasharray="2 2.5" fill="none" />
        ) : null}
        {left > LEAST_SWEEP ? (
          <Path d={arcPath(centre, ring, start, left)} stroke={color} strokeWidth={RING_WIDTH} fill="none" />
        ) : null}
      </Svg>
    </Animated.View>
  );
}

/** In degrees; less can't be seen. */
const LEAST_SWEEP = 0.5;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: 400,
  },
});
