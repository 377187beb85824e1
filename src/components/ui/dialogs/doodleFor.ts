import type { DoodleName } from '@/components/ui/doodles';

/** The drawing for the name of a small icon: the first row that knows a part of the name decides. */
export function doodleFor(iconName: string): DoodleName {
  return ROWS.find(([parts]) => parts.some((part) => iconName.includes(part)))?.[1] ?? 'info';
}

const ROWS: [parts: string[], doodle: DoodleName][] = [
  [['microphone'], 'mic'],
  [['exclamation', 'warning', 'alert'], 'alert'],
  [['trash'], 'trash'],
  [['check'], 'check'],
  [['play'], 'play'],
  [['rocket'], 'rocket'],
  [['download'], 'download'],
  [['bullseye', 'hourglass', 'clock', 'time'], 'hourglass'],
  [['file', 'document'], 'document'],
  [['refresh', 'credit', 'card'], 'card'],
  [['user', 'lock', 'key'], 'key'],
  [['bell', 'notification'], 'bell'],
  [['calendar'], 'calendar'],
  [['envelope', 'mail'], 'mail'],
  [['star'], 'star'],
  [['gift'], 'gift'],
  [['heart'], 'heart'],
];
