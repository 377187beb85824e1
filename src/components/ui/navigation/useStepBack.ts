import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

/** On an inner step of a screen the phone's back leads to the step before; null on the first, where it leaves. */
export function useStepBack(back: (() => void) | null): void {
  useFocusEffect(
    useCallback(() => {
      if (!back) return;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        back();
        return true;
      });
      return () => subscription.remove();
    }, [back]),
  );
}
