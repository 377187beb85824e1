import Svg, { Circle } from 'react-native-svg';

interface Props {
  /** In percent. */
  progress: number;
  color: string;
  track: string;
}

const SIZE = 46;
const RADIUS = 21;
const ROUND = 2 * Math.PI * RADIUS;

/** A ring that fills clockwise from the top. */
export function ProgressRing({ progress, color, track }: Props) {
  const filled = Math.min(100, Math.max(0, progress)) / 100;
  const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: 4, fill: 'none' };
  return (
    <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
      <Circle {...ring} stroke={track} />
      {filled > 0 ? (
        <Circle
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[ROUND, ROUND]}
          strokeDashoffset={ROUND * (1 - filled)}
          transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
        />
      ) : null}
    </Svg>
  );
}
