import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useThemeContext } from '@/components/ui/theme';
import type { CyclePhase } from '@/domain/health/cycleStatus';
import { pressPlace } from '@/platform/pressPlace';
import { arcPath, pointOn, tappedDay } from './ringGeometry';

interface Props {
  cycleLength: number;
  phases: readonly CyclePhase[];
  /** The day of the cycle to mark. */
  day?: number | null;
  size?: number;
  stroke?: number;
  highlightKey?: CyclePhase['key'] | null;
  /** Left out, the ring takes no taps. */
  onSegmentPress?: (key: CyclePhase['key']) => void;
}

/** The cycle as a ring that begins at the top, in the colours of its phases. */
export function CycleRing(props: Props) {
  const { cycleLength, phases, day, size = 130, stroke = 13, highlightKey, onSegmentPress } = props;
  const { colors } = useThemeContext();
  const ring = { size, stroke, cycleLength };
  const phaseOf = (one: number) => phases.find(({ start, end }) => start <= one && one <= end);
  // Over its neighbours.
  const drawn = [...phases].sort((a, b) => Number(a.key === highlightKey) - Number(b.key === highlightKey));
  const marker = day && phases.length > 0 ? pointOn(ring, day - 0.5) : null;
  const drawing = (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size} fill="none">
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={(size - stroke) / 2}
          stroke={colors.border}
          strokeWidth={stroke}
        />
        {drawn.map(({ key, color, start, end }) => (
          <Path
            key={key}
            d={arcPath(ring, start - 1, end)}
            stroke={color}
            strokeWidth={key === highlightKey ? stroke + 3 : stroke}
            strokeLinecap="round"
            strokeOpacity={highlightKey && key !== highlightKey ? 0.4 : 1}
          />
        ))}
        {marker && day ? (
          <>
            <Circle cx={marker.x} cy={marker.y} r={stroke / 2 + 2} fill="#FFFFFF" />
            <Circle
              cx={marker.x}
              cy={marker.y}
              r={stroke / 2 - 1.5}
              fill={(phaseOf(day) ?? phases[0])?.color}
            />
          </>
        ) : null}
      </Svg>
      <View style={styles.middle}>
        <Text style={[styles.day, { color: colors.text, fontSize: size < 120 ? 32 : 40 }]}>
          {day ?? '--'}
        </Text>
      </View>
    </View>
  );
  if (!onSegmentPress || phases.length === 0) return drawing;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={(event) => {
        const { x, y } = pressPlace(event);
        const tapped = tappedDay(ring, x, y);
        const phase = tapped && phaseOf(tapped);
        if (phase) onSegmentPress(phase.key);
      }}
    >
      {/* The place of a tap is told within what lies on top. */}
      <View style={styles.untouched}>{drawing}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  day: { fontWeight: '700', fontVariant: ['tabular-nums'] },
  untouched: { pointerEvents: 'none' },
});
