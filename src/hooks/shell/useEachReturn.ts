import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { onAppActive } from '@/platform/appState';
import { onServiceRecovered } from '@/services/reachability';

/** Loads whenever the user comes back: to the screen, to the app with the screen in front, or into a network. */
export function useEachReturn(load: () => void): void {
  useFocusEffect(
    useCallback(() => {
      load();
      const endings = [onAppActive(load), onServiceRecovered(load)];
      return () => {
        for (const end of endings) end();
      };
    }, [load]),
  );
}
