import { memo } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { DOODLE_INK, doodleLevelColor } from './doodleColors';

interface DoodleBatteryProps {
  /** 0 to 100; nothing while there is no reading. */
  level?: number | null;
  dark?: boolean;
  /** The gauge is half as tall again as it is wide. */
  width?: number;
}

/** A tall battery that fills up with the body's energy. */
export const DoodleBattery = memo(function DoodleBattery({
  level,
  dark = false,
  width = 56,
}: DoodleBatteryProps) {
  const ink = dark ? DOODLE_INK.dark : DOODLE_INK.light;
  const value = Math.min(100, Math.max(0, level ?? 0));
  const color = level == null ? 'transparent' : doodleLevelColor(value);
  const height = (value / 100) * FULL_HEIGHT;
  return (
    <Svg width={width} height={width * 1.5} viewBox="0 0 64 96" fill="none" strokeWidth={3}>
      <Rect {...BODY} fill={color} fillOpacity={0.16} />
      {height > 0 ? <Rect x={15} y={86 - height} width={30} height={height} rx={7} fill={color} /> : null}
      <Rect {...BODY} stroke={ink} />
      <Path
        d="M23 12V7a2.5 2.5 0 0 1 2.5-2.5h9A2.5 2.5 0 0 1 37 7v5"
        stroke={ink}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
});

const FULL_HEIGHT = 68;
const BODY = { x: 8, y: 12, width: 44, height: 80, rx: 13 };
