import { Rect } from '../drawing';
import { doodleLevelColor } from './doodleColors';

/** The charge inside the lying battery, as long as the level says. */
export function ChargeBar({ level }: { level: number }) {
  const width = Math.min(100, Math.max(0, level || 0)) * 0.19;
  if (width === 0) return null;
  return (
    <Rect x={12.5} y={17.5} width={width} height={13} rx={2.5} fill={doodleLevelColor(level)} stroke="none" />
  );
}
