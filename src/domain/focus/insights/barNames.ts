import type { FocusStatsPeriod } from './focusStats';
import type { Timeframe, WeekStart } from './periods';

/** What stands below the bars of a period. There is no room for each hour and day, so the others have none. */
export function barNames(
  periods: readonly Pick<FocusStatsPeriod, 'label'>[],
  timeframe: Timeframe,
  /** From Monday on. */
  weekdays: readonly string[],
  weekStartsOn: WeekStart = 0,
): (string | null)[] {
  const count = periods.length;
  return periods.map(({ label }, place) => {
    if (timeframe === 'day') return place % 4 === 0 ? label : null;
    if (timeframe === 'week') return weekdays[(place + weekStartsOn + 6) % 7] ?? null;
    const day = place + 1;
    const isNamed = day === 1 || day % 5 === 0 || (day === count && count < 31);
    return isNamed ? String(day) : null;
  });
}
