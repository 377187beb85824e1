import { DOODLE_INK } from '@/components/ui/doodles';
import { ILLUSTRATION_BACKGROUND } from '@/components/ui/illustrations';
import type { FocusMode } from '@/domain/focus/focusRecords';

export const RING_COLORS = { work: '#B5533C', rest: '#8FB287' } as const;

export const ringColor = (mode: FocusMode): string =>
  mode === 'shortBreak' || mode === 'longBreak' ? RING_COLORS.rest : RING_COLORS.work;

export const CLOCK_COLORS = {
  light: { track: '#E6D5B8', face: ILLUSTRATION_BACKGROUND, readout: '#4A433D', ink: DOODLE_INK.light },
  dark: { track: '#3A332B', face: '#24201B', readout: '#D9D1C3', ink: DOODLE_INK.dark },
} as const;

export type ClockColors = (typeof CLOCK_COLORS)['light' | 'dark'];

/** What a clock of that size is made of: distances from its middle. */
export function clockMeasures(size: number) {
  const centre = size / 2;
  const rim = centre - 2;
  const face = rim - TRACK_WIDTH;
  return { size, centre, rim, track: rim - TRACK_WIDTH / 2, face, ring: face - RING_WIDTH / 2 };
}

export type ClockMeasures = ReturnType<typeof clockMeasures>;

export const TRACK_WIDTH = 16;
export const RING_WIDTH = 14;
