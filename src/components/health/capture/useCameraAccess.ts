import { useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { openAppSettings } from '@/platform/appSettings';
import { onAppActive } from '@/platform/appState';

/** Whether the app may show what the camera sees. It asks once by itself. */
export function useCameraAccess() {
  const { t } = useLocalization();
  const { showError } = useToast();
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
    async allow() {
      if (!canAsk) return openAppSettings();
      const answer = await request().catch(() => null);
      // A browser that was told to refuse asks nobody.
      if (!answer?.granted) showError(t('health.med_form.camera_permission'));
    },
  };
}
