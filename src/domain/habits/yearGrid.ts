import { daysBetween, daysFrom, mondayOf } from '@/domain/calendar/dateKeys';
import type { HabitHeatmap } from './habit';
import type { HabitDayKey } from './habitDay';

export interface YearGrid {
  width: number;
  height: number;
  /** Side of a cell. */
  cell: number;
  /** One outline for all days with a check-in, one for all others: a view for each day would be hundreds. */
  donePath: string;
  openPath: string;
  /** The corner of today's cell. */
  todayAt: { x: number; y: number };
}

const GAP = 2;
const LEAST_CELL = 3;
const USUAL_WEEKS = 53;

/** A year of days up to this week, one column a week from Monday to Sunday, for a place so many points wide. */
export function yearGrid(heatmap: HabitHeatmap, today: HabitDayKey, room: number): YearGrid {
  const { days, corners, cell, ...size } = layoutFor(today, Math.max(LEAST_CELL, room / USUAL_WEEKS - GAP));
  const shape = outlineOf(cell);
  let donePath = '';
  let openPath = '';
  for (const [index, day] of days.entries()) {
    const outline = `M${corners[index]}${shape}`;
    if ((heatmap[day] ?? 0) > 0) donePath += outline;
    else openPath += outline;
  }
  return { ...size, cell, donePath, openPath };
}

interface Layout extends Omit<YearGrid, 'donePath' | 'openPath'> {
  days: HabitDayKey[];
  /** Where the outline of each day begins. */
  corners: string[];
}

let last: { name: string; layout: Layout } | null = null;

/** It is the same for all habits, so it is worked out once. */
function layoutFor(today: HabitDayKey, cell: number): Layout {
  const name = `${today} ${cell}`;
  if (last?.name !== name) last = { name, layout: layOut(today, cell) };
  return last.layout;
}

function layOut(today: HabitDayKey, cell: number): Layout {
  const yearAgo = `${Number(today.slice(0, 4)) - 1}${today.slice(4)}`.replace('-02-29', '-03-01');
  const first = mondayOf(yearAgo);
  const daysToToday = daysBetween(first, today);
  const weeks = Math.floor(daysToToday / 7) + 1;
  const days = daysFrom(first, weeks * 7);
  const step = cell + GAP;
  const cornerOf = (index: number) => ({
    x: Math.floor(index / 7) * step + GAP / 2,
    y: (index % 7) * step + GAP / 2,
  });
  const radius = radiusOf(cell);
  return {
    days,
    corners: days.map((_, index) => {
      const { x, y } = cornerOf(index);
      return `${short(x + radius)} ${short(y)}`;
    }),
    cell,
    width: weeks * step,
    height: 7 * step,
    todayAt: cornerOf(daysToToday),
  };
}

const radiusOf = (cell: number) => Math.min(2, cell / 2);

/** A square with round corners, from the end of its first one on. */
function outlineOf(cell: number): string {
  const r = short(radiusOf(cell));
  const side = short(cell - 2 * radiusOf(cell));
  const turn = (x: string, y: string) => `a${r} ${r} 0 0 1 ${x} ${y}`;
  return `h${side}${turn(r, r)}v${side}${turn(`-${r}`, r)}h-${side}${turn(`-${r}`, `-${r}`)}v-${side}${turn(r, `-${r}`)}z`;
}

const short = (value: number) => String(Math.round(value * 100) / 100);
