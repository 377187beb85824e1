import { OVERDUE } from './overdueWords';

/** Whether somebody wants new times for what is overdue, as the tasks tab says it for them or in their own words. */
export function hearOverdueWish(text: string): boolean {
  const [first = ''] = text.split('\n');
  return OVERDUE.some(([overdue, wish]) => overdue.test(first) && wish.test(first));
}
