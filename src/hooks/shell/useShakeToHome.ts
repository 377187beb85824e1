import { router } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { isShake, SHAKE_INTERVAL_MS } from '@/domain/shell/shake';
import { onAcceleration } from '@/platform/accelerometer';
import { clock } from '@/platform/clock';
import { impact } from '@/platform/haptics';
import { useShakeSensitivity } from '@/store/shell/settings';
import { pathNow } from './useAddress';

/** A shake of the phone opens the home screen; after one, the next counts only on another screen. */
export function useShakeToHome(isAllowed: boolean): void {
  const sensitivity = useShakeSensitivity();
  const last = useRef({ path: '', isHandled: false, shakeAt: 0 });
  const hear = useEffectEvent((reading: Parameters<typeof isShake>[0]['reading']) => {
    const path = pathNow();
    if (last.current.path !== path) Object.assign(last.current, { path, isHandled: false });
    if (!isAllowed || path === '/home' || last.current.isHandled) return;
    const now = clock.now();
    if (!isShake({ reading, sensitivity, now, lastShakeAt: last.current.shakeAt })) return;
    Object.assign(last.current, { shakeAt: now, isHandled: true });
    impact('medium');
    router.navigate('/(app)/(home)/home');
  });

  useEffect(
    () => (sensitivity === 'off' ? undefined : onAcceleration(SHAKE_INTERVAL_MS, (reading) => hear(reading))),
    [sensitivity],
  );
}
