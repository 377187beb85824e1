import type { BubbleTailProps } from './BubbleTail';
import { TAIL_OUTLINE } from './tailOutline';

/** As on a phone; every message has one, so it is drawn without any detour. */
export function BubbleTail({ side, color }: BubbleTailProps) {
  return (
    <svg aria-hidden width={16} height={18} style={side === 'left' ? LEFT : RIGHT}>
      <path d={TAIL_OUTLINE} fill={color} />
    </svg>
  );
}

const TAIL = { position: 'absolute', bottom: 0, pointerEvents: 'none' } as const;
const LEFT = { ...TAIL, left: -8, transform: 'scaleX(-1)' };
const RIGHT = { ...TAIL, right: -8 };
