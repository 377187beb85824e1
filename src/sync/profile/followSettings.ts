import type { PushedSettings } from '@/domain/socket/protocol';
import type { StartPart } from '@/platform/runPart';
import { refreshUser } from '@/services/auth/refreshUser';
import { getTodayFocusStats } from '@/services/focus/focusStatistics';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/account/auth';
import { settingsMoment, useSettingsStore } from '@/store/shell/settings';
import { whenReadBack } from '@/sync/readBack';
import { untilPulled } from '@/sync/untilPulled';

/** Keeps the settings that follow the user, and their profile, the same on all their devices. */
export const followSettings: StartPart = () => {
  let isBehind = false;
  let giveUp = () => {};
  const catchUp = () => {
    isBehind = true;
    giveUp();
    giveUp = untilPulled(async () => {
      const success = await sendAndRead();
      isBehind = !success;
      return { success };
    });
  };
  const endings = [
    websocketService.onSettingsUpdate((event, { fromSelf }) => {
      if (fromSelf) return;
      const { settings } = event.payload;
      const { dirtySyncedKeys } = useSettingsStore.getState();
      takeInSettings(settings);
      // Which of two changes was the later one shows once the service has heard of this device's.
      if (Object.keys(settings).some((name) => name in dirtySyncedKeys)) catchUp();
      // Without any, something else of the user has changed, such as their name or picture; and a later change made here
      // has to know the time of this one.
      else void refreshUser();
    }),
    // Nobody has told of what changed while there was no connection.
    websocketService.onConnectionChange((isConnected) => isConnected && catchUp()),
    useSettingsStore.subscribe(({ isSyncing }, last) => {
      if (last.isSyncing && !isSyncing && !isBehind && hasUnsent()) catchUp();
    }),
    () => giveUp(),
  ];
  // Else the connection that is about to come begins it.
  if (websocketService.isConnected() || hasUnsent()) catchUp();
  return () => {
    for (const end of endings) end();
  };
};

const hasUnsent = () => Object.keys(useSettingsStore.getState().dirtySyncedKeys).length > 0;

async function sendAndRead(): Promise<boolean> {
  await whenReadBack(useSettingsStore);
  const tried = useSettingsStore.getState().dirtySyncedKeys;
  const sent = await useSettingsStore.getState().sendUnsentSettings();
  // What was refused would be refused again.
  if (sent === 'waiting') return false;
  const answers = await Promise.all([refreshUser(), readFocusSwitches()]);
  // What was changed meanwhile may not have found the service.
  const unsent = Object.entries(useSettingsStore.getState().dirtySyncedKeys);
  const isSent = unsent.every(([name, time]) => tried[name as keyof typeof tried] === time);
  return isSent && answers.every((hasAnswer) => hasAnswer);
}

/** The user's record lacks the switches of the focus timer. */
async function readFocusSwitches(): Promise<boolean> {
  const askedAt = settingsMoment();
  const answer = await getTodayFocusStats().catch(() => null);
  if (answer) useSettingsStore.getState().applyServerUpdate(answer.settings, askedAt);
  return !!answer;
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
