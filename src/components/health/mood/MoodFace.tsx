import { memo } from 'react';
import Svg, { Circle, Ellipse, Line, Path } from 'react-native-svg';
import { DOODLE_INK } from '@/components/ui/doodles';

interface Props {
  /** From 1 to 10; null draws a face that nobody has chosen yet. */
  score: number | null;
  size?: number;
  dark?: boolean;
  emptyColor?: string;
}

/** By score, from 1 to 10. */
const COLORS = [
  '#A9B9D8',
  '#B5C0DA',
  '#C3C8D8',
  '#D4D1D2',
  '#E6DCC6',
  '#F1E2B4',
  '#F7DC9C',
  '#FBD283',
  '#FDC86B',
  '#FFBD52',
];
/** How deep the mouth smiles; below 0 it frowns. */
const CURVES = [-16, -12, -8, -4, 0, 5, 9, 13, 17, 20];

/** A face for how somebody feels. */
export const MoodFace = memo(function MoodFace({ score, size = 48, dark = false, emptyColor }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100" strokeWidth={4} strokeLinecap="round" fill="none">
      {score === null ? (
        <EmptyFace color={emptyColor ?? (dark ? '#6B6560' : '#C9C2BA')} />
      ) : (
        <Face score={Math.min(10, Math.max(1, Math.round(score)))} />
      )}
    </Svg>
  );
});

const EmptyFace = ({ color }: { color: string }) => (
  <>
    <Circle cx={50} cy={50} r={43} stroke={color} />
    <Circle cx={37} cy={44} r={4} fill={color} />
    <Circle cx={63} cy={44} r={4} fill={color} />
    <Line x1={36} y1={64} x2={64} y2={64} stroke={color} />
  </>
);

/** The face is light on dark screens, too, and so its lines stay dark. */
const INK = DOODLE_INK.light;

function Face({ score }: { score: number }) {
  const brow = score === 1 ? 27 : 30;
  const mouth = score <= 3 ? 68 : 63;
  return (
    <>
      <Circle cx={50} cy={50} r={43} fill={COLORS[score - 1]} stroke={INK} />
      {score >= 7
        ? [27, 73].map((x) => (
            <Ellipse key={x} cx={x} cy={60} rx={7} ry={4.5} fill="#F59E8B" fillOpacity={0.55} />
          ))
        : null}
      {score <= 3 ? <Path d={`M27 36 L42 ${brow} M73 36 L58 ${brow}`} stroke={INK} /> : null}
      {score >= 9 ? (
        <Path d="M30 46 Q37 37 44 46 M56 46 Q63 37 70 46" stroke={INK} />
      ) : (
        [37, 63].map((x) => <Circle key={x} cx={x} cy={45} r={4.5} fill={INK} />)
      )}
      {score === 1 ? (
        <Path d="M66 52 Q62 60 66 63 Q70 60 66 52 Z" fill="#7FB8E6" stroke={INK} strokeWidth={2} />
      ) : null}
      {score === 10 ? (
        <Path d="M31 60 Q50 84 69 60 Z" fill={INK} stroke={INK} strokeLinejoin="round" />
      ) : (
        <Path d={`M33 ${mouth} Q50 ${mouth + (CURVES[score - 1] ?? 0)} 67 ${mouth}`} stroke={INK} />
      )}
    </>
  );
}
