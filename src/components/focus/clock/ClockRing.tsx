import { StyleSheet, View } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';
import { type ClockMeasures, RING_WIDTH } from './clockLook';
import { arcPath, pointAt, ringSegmentPath } from './clockShapes';

interface ClockRingProps {
  measures: ClockMeasures;
  /** Where it starts: at the minute hand. */
  start: number;
  left: number;
  passed: number;
  color: string;
  ink: string;
  opacity: number;
}

/** The time that is left, as a ring on the clock, and dashed before it the time that has passed. */
export function ClockRing({ measures, start, left, passed, color, ink, opacity }: ClockRingProps) {
  const { size, centre, face, ring } = measures;
  const band = () => ringSegmentPath(centre, face - 0.5, face - 13.5, start - passed, passed);
  return (
    <View style={styles.layer}>
      <Svg width={size} height={size}>
        {passed > LEAST_SWEEP ? (
          <Path d={band()} stroke={color} strokeWidth={1} strokeDasharray="2 2.5" fill="none" />
        ) : null}
        {left > LEAST_SWEEP ? (
          <Path
            d={arcPath(centre, ring, start, left)}
            stroke={color}
            strokeWidth={RING_WIDTH}
            strokeOpacity={opacity}
            fill="none"
          />
        ) : null}
        {QUARTERS.map((angle) => {
          const [from, to] = [pointAt(centre, face - 1.5, angle), pointAt(centre, face - 12, angle)];
          return (
            <Line
              key={angle}
              x1={from.x}
              y1={from.y}
              x2={to.x}
              y2={to.y}
              stroke={ink}
              strokeWidth={3}
              strokeLinecap="round"
            />
          );
        })}
      </Svg>
    </View>
  );
}

/** In degrees; less can't be seen. */
const LEAST_SWEEP = 0.5;
const QUARTERS = [0, 90, 180, 270];

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
