import { useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent, useRef } from 'react';
import { openAppSettings } from '@/platform/appSettings';
import { onAppActive } from '@/platform/appState';

/** Whether the app may show what the camera sees. It asks once by itself. */
export function useCameraAccess() {
  const [permission, request, read] = useCameraPermissions();
  const hasAsked = useRef(false);
  const canAsk = permission?.canAskAgain ?? true;

  const askOnce = useEffectEvent(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    request().catch(() => undefined);
  });
  const mustAsk = !!permission && !permission.granted && permission.canAskAgain;
  useEffect(() => {
    if (mustAsk) askOnce();
  }, [mustAsk]);
  // The user may come back from the system's settings.
  useEffect(
    () =>
      onAppActive(() => {
        read().catch(() => undefined);
      }),
    [read],
  );

  return {
    isGranted: permission?.granted ?? false,
    /** False as long as the phone hasn't said. */
    isRefused: !!permission && !permission.granted,
    /** The system no longer asks, and only its settings can allow it. */
    isBlocked: !canAsk,
    allow: () => void (canAsk ? request().catch(() => undefined) : openAppSettings()),
  };
}
