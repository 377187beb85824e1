type Period = 'late_night' | 'morning' | 'noon' | 'afternoon' | 'evening';

/** The time of day by which a new chat greets; `hour` is the local one. */
export function greetingPeriod(hour: number): Period {
  if (hour < 5 || hour >= 23) return 'late_night';
  if (hour < 11) return 'morning';
  if (hour < 13) return 'noon';
  return hour < 18 ? 'afternoon' : 'evening';
}
