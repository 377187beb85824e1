import type { ReactNode } from 'react';

export interface HabitPaperSectionProps {
  title?: string;
  accessory?: ReactNode;
  children: ReactNode;
}

export function HabitPaperSection(_props: HabitPaperSectionProps) {
  return null;
}
