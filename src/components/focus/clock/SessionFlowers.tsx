import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { DOODLE_COLORS } from '@/components/ui/doodles';
import { pointAt } from './clockShapes';

interface SessionFlowersProps {
  /** Of the clock. */
  size: number;
  sessions: readonly { id: number; angle: number }[];
  ink: string;
}

/** A flower outside the rim for each finished session, at the hour at which it ended. */
export function SessionFlowers({ size, sessions, ink }: SessionFlowersProps) {
  if (sessions.length === 0) return null;
  const whole = size + 2 * MARGIN;
  const middle = whole / 2;
  return (
    <View style={styles.layer}>
      <Svg width={whole} height={whole}>
        {sessions.map(({ id, angle }, place) => (
          <G key={id} rotation={angle} origin={`${middle}, ${middle}`}>
            <Flower x={middle} base={MARGIN + 1} petals={PETALS[place % PETALS.length]} ink={ink} />
          </G>
        ))}
      </Svg>
    </View>
  );
}

interface FlowerProps {
  x: number;
  /** Where it grows from. */
  base: number;
  petals: string | undefined;
  ink: string;
}

function Flower({ x, base, petals, ink }: FlowerProps) {
  const head = base - 15;
  const stem = `M ${x} ${base} Q ${x + 2} ${base - 5} ${x} ${head + 3}`;
  const leaf = `M ${x + 0.6} ${base - 5} q 4.5 -3.5 6.5 -1 q -3 3.4 -6.5 1 Z`;
  return (
    <>
      <Path d={stem} stroke={ink} strokeWidth={1.3} strokeLinecap="round" fill="none" />
      <Path d={leaf} fill={DOODLE_COLORS.leaf} stroke={ink} strokeWidth={1} strokeLinejoin="round" />
      {PETAL_ANGLES.map((angle) => {
        const petal = pointAt(0, 3.6, angle);
        return (
          <Circle
            key={angle}
            cx={x + petal.x}
            cy={head + petal.y}
            r={3.3}
            fill={petals}
            stroke={ink}
            strokeWidth={1}
          />
        );
      })}
      <Circle cx={x} cy={head} r={2.2} fill={DOODLE_COLORS.amber} stroke={ink} strokeWidth={1} />
    </>
  );
}

/** Around the clock, for the flowers to stand in. */
const MARGIN = 24;
const PETALS = [DOODLE_COLORS.terracotta, DOODLE_COLORS.blue, DOODLE_COLORS.sage];
const PETAL_ANGLES = [0, 72, 144, 216, 288];

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: -MARGIN, left: -MARGIN, pointerEvents: 'none' },
});
