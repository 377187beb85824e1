import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { isShake, SHAKE_INTERVAL_MS } from '@/domain/shell/shake';
import { onAcceleration } from '@/platform/accelerometer';
import { clock } from '@/platform/clock';
import { impact } from '@/platform/haptics';
import { useShakeSensitivity } from '@/store/shell/settings';

/** A shake of the phone opens the home screen; after one, the next counts only on another screen. */
export function useShakeToHome({ allowed, path }: { allowed: boolean; path: string }): void {
  const sensitivity = useShakeSensitivity();
  const state = useRef({ allowed, handledOn: '', path, lastShakeAt: 0 });

  useEffect(() => {
    state.current.allowed = allowed;
    if (state.current.path !== path) Object.assign(state.current, { path, handledOn: '' });
  }, [allowed, path]);

  useEffect(() => {
    if (sensitivity === 'off') return;
    return onAcceleration(SHAKE_INTERVAL_MS, (reading) => {
      const shake = state.current;
      const now = clock.now();
      if (!shake.allowed || shake.handledOn === shake.path) return;
      if (!isShake({ reading, sensitivity, now, lastShakeAt: shake.lastShakeAt })) return;
      Object.assign(shake, { lastShakeAt: now, handledOn: shake.path });
      impact('medium');
      router.navigate('/(app)/(home)/home');
    });
  }, [sensitivity]);
}
