import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { type ClockColors, type ClockMeasures, TRACK_WIDTH } from './clockLook';

/** What never changes about the clock. */
export function ClockFace({ measures, colors }: { measures: ClockMeasures; colors: ClockColors }) {
  const { size, centre, rim, track, face } = measures;
  return (
    <View style={styles.layer}>
      <Svg width={size} height={size}>
        <Circle
          cx={centre}
          cy={centre}
          r={track}
          stroke={colors.track}
          strokeWidth={TRACK_WIDTH}
          fill="none"
        />
        <Circle cx={centre} cy={centre} r={rim} stroke={colors.ink} strokeWidth={2.4} fill="none" />
        <Circle cx={centre} cy={centre} r={face} fill={colors.face} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
