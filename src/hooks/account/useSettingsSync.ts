import { useEffect } from 'react';
import type { PushedSettings } from '@/domain/socket/protocol';
import { refreshUser } from '@/services/auth/refreshUser';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/account/auth';
import { useSettingsStore } from '@/store/shell/settings';

/** Takes in what the user's other devices change of settings and profile; the root navigator mounts it once. */
export function useSettingsSync(): void {
  useEffect(() => {
    const endings = [
      websocketService.onSettingsUpdate((event, { fromSelf }) => {
        if (fromSelf) return;
        takeInSettings(event.payload.settings);
        // Without any, something else of the user has changed, such as their name or picture.
        if (Object.keys(event.payload.settings).length === 0) void refreshUser();
      }),
      // Nobody has told of what changed while there was no connection.
      websocketService.onConnectionChange((isConnected) => {
        if (isConnected) void refreshUser();
      }),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, []);
}

function takeInSettings(settings: PushedSettings): void {
  useSettingsStore.getState().applyServerUpdate(settings);
  const { user, setUser } = useAuthStore.getState();
  const preferences = reportPreferencesIn(settings);
  if (user && Object.keys(preferences).length > 0) setUser({ ...user, ...preferences });
}

/** The user's record keeps these; a value of another type than expected is left out. */
function reportPreferencesIn(settings: PushedSettings) {
  const { dailyReportEnabled, mealRecipeEnabled, dailyReportInstruction, mealRecipeInstruction } = settings;
  const isText = (value: unknown) => typeof value === 'string' || value === null;
  return {
    ...(typeof dailyReportEnabled === 'boolean' && { dailyReportEnabled }),
    ...(typeof mealRecipeEnabled === 'boolean' && { mealRecipeEnabled }),
    ...(isText(dailyReportInstruction) && { dailyReportInstruction }),
    ...(isText(mealRecipeInstruction) && { mealRecipeInstruction }),
  };
}
