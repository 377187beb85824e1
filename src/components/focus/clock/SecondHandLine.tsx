import { StyleSheet } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { type ClockMeasures, RING_COLORS } from './clockLook';

/** The second hand at twelve o'clock. It is drawn once, on a layer that turns about the clock's middle. */
export function SecondHandLine({ measures: { size, centre, face } }: { measures: ClockMeasures }) {
  return (
    <Svg width={size} height={size}>
      <Line
        x1={centre}
        y1={centre + 0.1 * face}
        x2={centre}
        y2={centre - 0.8 * face}
        stroke={RING_COLORS.work}
        strokeWidth={1.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}

export const secondHandLayer = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
}).layer;
