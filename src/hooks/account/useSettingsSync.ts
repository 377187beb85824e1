import { useEffect } from 'react';
import type { SettingsUpdateEvent } from '@/domain/socket/protocol';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/auth';
import { useSettingsStore } from '@/store/settings';

/** Takes in the settings that the user's other devices change; the root navigator mounts it once. */
export function useSettingsSync(): void {
  useEffect(
    () =>
      websocketService.onSettingsUpdate((event, { fromSelf }) => {
        if (!fromSelf) takeInSettings(event.payload.settings);
      }),
    [],
  );
}

type PushedSettings = SettingsUpdateEvent['payload']['settings'];

export function takeInSettings(settings: PushedSettings): void {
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
