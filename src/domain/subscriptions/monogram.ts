import { simpleHash } from '@/domain/vocabulary/simpleHash';

const COLORS = [
  '#5B8DEF',
  '#E8735A',
  '#43A27A',
  '#B37FE0',
  '#E3A23B',
  '#3FA7B8',
  '#D9628F',
  '#7C8A9E',
] as const;

/** The colour behind a name's first letter, the same on every screen. */
export const monogramColor = (name: string): string => COLORS[simpleHash(name) % COLORS.length] as string;
