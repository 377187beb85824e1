import { useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { FLASH_DRAW_DISTANCE } from './drawDistance';

/** Points; a few messages. */
const STEP = 300;

/**
 * How far beyond what is seen a list keeps its rows drawn. What is seen comes first, and once it is there, the rest bit
 * by bit: whoever opens a chat can write at once.
 */
export function useDrawDistance() {
  const [distance, setDistance] = useState<number | null>(null);
  useEffect(() => {
    if (distance === null || distance >= FLASH_DRAW_DISTANCE) return;
    return afterInteractions(() => setDistance(Math.min(distance + STEP, FLASH_DRAW_DISTANCE)));
  }, [distance]);
  return { drawDistance: distance ?? 0, onLoad: () => setDistance(0) };
}
