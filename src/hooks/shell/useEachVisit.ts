import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

/** Loads whenever the screen comes to the front; `load` must stay the same. `useEachReturn` also hears of the app's. */
export function useEachVisit(load: () => unknown): void {
  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );
}
