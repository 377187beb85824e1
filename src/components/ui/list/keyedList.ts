import { useShownData } from './useShownData';

/** Properties for every virtualised list: its records, and how each is known again. */
export function useKeyedList<T>(data: readonly T[], keyExtractor: (item: T) => string) {
  return { data: useShownData(data), keyExtractor };
}
