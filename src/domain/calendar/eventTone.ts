import type { TaskPriority } from '@/domain/tasks/task';

/** The line of the current time, and what is overdue. */
export const NOW_ACCENT = '#FF6600';

/** One task colour, softened for a theme. */
export interface EventTone {
  fill: string;
  accent: string;
  text: string;
  subtext: string;
  /** Of the box that ticks the task off. */
  box: string;
  doneFill: string;
  doneText: string;
}

/** The same arguments always give the same record. */
export function getEventTone(accent: string, isDark: boolean): EventTone {
  const key = `${accent} ${isDark}`;
  let tone = tones.get(key);
  if (!tone) {
    tone = isDark ? darkTone(accent) : lightTone(accent);
    tones.set(key, tone);
  }
  return tone;
}

/** The border of an open task's box; a priority that doesn't press takes the fallback. */
export const priorityBoxColor = (priority: TaskPriority, fallback: string): string =>
  PRIORITY_BOXES[priority] ?? fallback;

/** The colour that far on the way from one to another. */
export function mixColor(from: string, to: string, ratio: number): string {
  const goal = channels(to);
  const mixed = channels(from).map((channel, place) =>
    Math.round(channel + ((goal[place] ?? 0) - channel) * ratio),
  );
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

const PRIORITY_BOXES: Partial<Record<TaskPriority, string>> = {
  URGENT: '#E5484D',
  HIGH: '#F5A524',
  LOW: '#4C7CF3',
};

const tones = new Map<string, EventTone>();

const lightTone = (accent: string): EventTone => ({
  fill: mixColor(accent, '#FFFFFF', 0.58),
  accent,
  text: 'rgba(17,24,39,0.88)',
  subtext: 'rgba(17,24,39,0.52)',
  box: 'rgba(17,24,39,0.4)',
  doneFill: mixColor(accent, '#FFFFFF', 0.84),
  doneText: 'rgba(17,24,39,0.36)',
});

const darkTone = (accent: string): EventTone => ({
  fill: mixColor(accent, '#0B1120', 0.5),
  accent,
  text: 'rgba(255,255,255,0.92)',
  subtext: 'rgba(255,255,255,0.6)',
  box: 'rgba(255,255,255,0.55)',
  doneFill: mixColor(accent, '#0B1120', 0.78),
  doneText: 'rgba(255,255,255,0.4)',
});

const channels = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
