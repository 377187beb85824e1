import { fittingSize } from '@/components/ui/theme';

const USUAL = 18;
const SMALLEST = 14;

/** One that is still too long has the smallest size and takes two lines. */
export const headerTitleSize = (title: string, room: number): number =>
  Math.floor(fittingSize(title, room, USUAL, SMALLEST));
