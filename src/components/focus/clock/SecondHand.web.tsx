import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
import { eachSecond } from '@/platform/eachSecond';
import { SWING_MS, secondHandAngle } from './clockHands';
import type { SecondHandProps } from './SecondHand';
import { SecondHandLine, secondHandLayer } from './SecondHandLine';

/** Swings once a second. The browser moves it by itself, so that the page rests meanwhile. */
export function SecondHand({ measures, isMoving }: SecondHandProps) {
  const isStill = useReduceMotion();
  const layer = useRef<View & HTMLElement>(null);
  useEffect(() => {
    const swing = () => {
      const end = secondHandAngle(clock.now(), true);
      const turns = [end - 6, end].map((angle) => ({ transform: `rotate(${angle}deg)` }));
      const timing = { duration: isStill ? 0 : SWING_MS, easing: EASE_OUT, fill: 'forwards' } as const;
      layer.current?.animate(turns, timing);
    };
    swing();
    return isMoving ? eachSecond(swing) : undefined;
  }, [isMoving, isStill]);
  return (
    <View ref={layer} style={secondHandLayer}>
      <SecondHandLine measures={measures} />
    </View>
  );
}

/** Cubic, as the phone's. */
const EASE_OUT = 'cubic-bezier(0.215, 0.61, 0.355, 1)';
