import { useEffect, useRef, useState } from 'react';
import { isSameZone } from '@/domain/time/timezones';
import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { useAuthState } from '@/hooks/account/useAuthState';
import { clock } from '@/platform/clock';
import { hasTimezoneBeenManuallyUpdated } from '@/services/auth/autoSetupNewUser';
import { useTimezone } from '@/store/shell/settings';

const CHECK_AFTER_MS = 1000;
const NO_ZONE = 'Asia/Shanghai';

/**
 * Tells once a visit whether the device is in another time zone than the user's settings. Whoever has taken over a
 * device's zone on this device is not asked again.
 */
export function useTimezoneChecker() {
  const { isAuthenticated, isLoading } = useAuthState();
  const userTimezone = useTimezone() || NO_ZONE;
  const [found, setFound] = useState({ deviceTimezone: '', userTimezone: '' });
  const hasRun = useRef(false);

  useEffect(() => {
    if (!isAuthenticated || isLoading || hasRun.current) return;
    const timer = clock.setTimeout(async () => {
      hasRun.current = true;
      const isSettled = await hasTimezoneBeenManuallyUpdated();
      if (!isSettled) setFound({ deviceTimezone: getDeviceTimezone(), userTimezone });
    }, CHECK_AFTER_MS);
    return () => clock.clearTimeout(timer);
  }, [isAuthenticated, isLoading, userTimezone]);

  // The zone may have been set right meanwhile.
  const isStillSo = isAuthenticated && found.userTimezone === userTimezone;
  return { ...found, shouldShow: isStillSo && !isSameZone(found.deviceTimezone, userTimezone) };
}
