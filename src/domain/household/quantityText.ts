import { wholeNumberIn } from '@/domain/records/wholeNumberIn';

/** One more or less, and never less than one. */
export const stepped = (text: string, step: 1 | -1): string =>
  String(Math.max(1, (wholeNumberIn(text) || 1) + step));
