import { usePathname, useSegments } from 'expo-router';
import { useEffect } from 'react';
import { getLaunchTabHref } from '@/domain/shell/launchTab';
import { useAuthSession } from '@/hooks/account/useAuthSession';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useSettingsSync } from '@/hooks/account/useSettingsSync';
import { useAppBadge } from '@/hooks/shell/useAppBadge';
import { useAppUpdatePrompt } from '@/hooks/shell/useAppUpdatePrompt';
import { useOtaUpdates } from '@/hooks/shell/useOtaUpdates';
import { useRouteGuard } from '@/hooks/shell/useRouteGuard';
import { useShakeToHome } from '@/hooks/shell/useShakeToHome';
import { useSignedInWork } from '@/hooks/shell/useSignedInWork';
import { noteLaunchTab } from '@/services/openingAddress';
import { useOnboardingStore } from '@/store/onboarding';
import { useLaunchTab } from '@/store/settings';
import { useUpdateStore } from '@/store/update';
import { useLocalization } from './LocalizationProvider';
import { loadPartsAhead } from './loadPartsAhead';
import { RootNavigatorView } from './RootNavigatorView';

/** Runs what lives as long as the app, sends the user where they belong and renders the root stack. */
export function RootLayoutNav() {
  useAuthSession();
  useSettingsSync();
  const { t, locale } = useLocalization();
  const { showUpdateDialog, setShowUpdateDialog } = useOtaUpdates();
  const { showAppUpdateDialog, setShowAppUpdateDialog } = useAppUpdatePrompt();
  const updateInfo = useUpdateStore((state) => state.updateInfo);
  const dismissUpdateForToday = useUpdateStore((state) => state.dismissUpdateForToday);

  const { isAuthenticated: signedIn, isLoading: initialising } = useAuthState();
  // The device's own setting: a change counts from then on, whenever the user's record follows.
  const launchTab = useLaunchTab();
  const onboarded = useOnboardingStore((state) => state.isCompleted || !state.isSynced);
  const path = usePathname();
  const segments = useSegments() as string[];
  const ready = signedIn && onboarded && !initialising;

  useSignedInWork();
  useAppBadge(signedIn);
  useShakeToHome({ allowed: ready && path !== '/home', path });
  useRouteGuard({
    initialising,
    signedIn,
    onboarded,
    launchRoute: getLaunchTabHref(launchTab),
    path,
    segments,
  });
  useEffect(() => {
    if (!initialising) noteLaunchTab(ready ? launchTab : null);
  }, [initialising, ready, launchTab]);
  useEffect(loadPartsAhead, []);

  return (
    <RootNavigatorView
      t={t}
      locale={locale}
      showUpdateDialog={showUpdateDialog}
      setShowUpdateDialog={setShowUpdateDialog}
      showAppUpdateDialog={showAppUpdateDialog}
      setShowAppUpdateDialog={setShowAppUpdateDialog}
      updateInfo={updateInfo}
      dismissUpdateForToday={dismissUpdateForToday}
    />
  );
}
