import { widgetStore } from '@/platform/widgetStore';

/** The names of a habit's check-ins that got no answer; they end with the state of the habit in which they were made. */
export function unansweredTaps(habitId: number, state: string) {
  const key = `unanswered_${habitId}`;
  return {
    read(): string[] {
      const [madeIn, ...names] = widgetStore.getString(key)?.split('\n') ?? [];
      return madeIn === state ? names : [];
    },
    write: (names: readonly string[]) => widgetStore.set(key, [state, ...names].join('\n')),
  };
}
