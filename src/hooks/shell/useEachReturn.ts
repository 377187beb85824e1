import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { onServiceRecovered } from '@/services/reachability';

/** Loads whenever the user comes back: to the screen, to the app with the screen in front, or into a network. */
export function useEachReturn(load: () => void): void {
  useFocusEffect(
    useCallback(() => {
      // Each request takes the app's thread a while: the screen is drawn before.
      const first = clock.setTimeout(load, 0);
      const endings = [() => clock.clearTimeout(first), onAppActive(load), onServiceRecovered(load)];
      return () => {
        for (const end of endings) end();
      };
    }, [load]),
  );
}
