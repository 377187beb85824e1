import { useShallow } from 'zustand/react/shallow';
import type { AppSettings, FocusSettings, SettingName } from '@/domain/settings/appSettings';
import { type SettingsState, type SettingsSyncResult, useSettingsStore } from './settingsStore';

export {
  pushSettingsWith,
  type SettingsSyncResult,
  settingsMoment,
  type TimedSettings,
  useSettingsStore,
} from './settingsStore';

export interface FocusBackgroundAudioSettings {
  enabled: AppSettings['focusBackgroundAudioEnabled'];
  track: AppSettings['focusBackgroundAudioTrack'];
  volume: AppSettings['focusBackgroundAudioVolume'];
  muted: AppSettings['focusBackgroundAudioMuted'];
}

// Each setting has a hook that reads it and one that gives its setter, which stays the same function. The setters
// of settings that follow the user resolve to how the change reached the service, and never reject.

export const useThemeMode = reader('themeMode');
export const useSetThemeMode = localSetter('themeMode');

export const useChatBubbleColorSettings = reader('chatBubbleColor');
export const useSetChatBubbleColorSettings = localSetter('chatBubbleColor');

export const useVoiceTranscriptionMode = reader('voiceTranscriptionMode');
export const useSetVoiceTranscriptionMode = localSetter('voiceTranscriptionMode');

export const useVoiceEnablePunc = reader('voiceEnablePunc');
export const useSetVoiceEnablePunc = localSetter('voiceEnablePunc');

export const useVoiceEnableDdc = reader('voiceEnableDdc');
export const useSetVoiceEnableDdc = localSetter('voiceEnableDdc');

export const useTtsVoice = reader('ttsVoice');
export const useSetTtsVoice = syncedSetter('ttsVoice');

export const useTtsTone = () => useSettingsStore((state) => state.settings.ttsTone ?? 'warm');
export const useSetTtsTone = localSetter('ttsTone');

export const usePreferredLanguage = reader('preferredLanguage');
export const useSetPreferredLanguage = syncedSetter('preferredLanguage');

export const useTimezone = reader('timezone');
export const useSetTimezone = syncedSetter('timezone');

export const useLaunchTab = reader('launchTab');
export const useSetLaunchTab = syncedSetter('launchTab');

export const useShakeSensitivity = reader('shakeSensitivity');
export const useSetShakeSensitivity = localSetter('shakeSensitivity');

export const useDayStartMinute = reader('dayStartMinute');
export const useSetDayStartMinute = syncedSetter('dayStartMinute');

export const useFocusBackgroundAudioSettings = (): FocusBackgroundAudioSettings =>
  useSettingsStore(
    useShallow(({ settings }) => ({
      enabled: settings.focusBackgroundAudioEnabled,
      track: settings.focusBackgroundAudioTrack,
      volume: settings.focusBackgroundAudioVolume,
      muted: settings.focusBackgroundAudioMuted,
    })),
  );
export const useSetFocusBackgroundAudioSettings = () => setFocusBackgroundAudio;

export const useFocusSettings = (): FocusSettings =>
  useSettingsStore(
    useShallow(({ settings: { autoStartBreaks, autoStartFocus, soundEnabled, vibrationEnabled } }) => ({
      autoStartBreaks,
      autoStartFocus,
      soundEnabled,
      vibrationEnabled,
    })),
  );
export const useSetFocusSettings = () => setFocusSettings;

export const useSettingsHasHydrated = () => useSettingsStore((state) => state.hasHydrated);

export const useSettingsSyncState = () =>
  useSettingsStore(
    useShallow(({ isSyncing, lastSyncAt, hasHydrated }) => ({ isSyncing, lastSyncAt, hasHydrated })),
  );

export const useSettingsActions = () => useSettingsStore(useShallow(actionsOf));

function reader<K extends SettingName>(name: K) {
  return () => useSettingsStore((state) => state.settings[name]);
}

function localSetter<K extends SettingName>(name: K) {
  const set = (value: AppSettings[K]) => useSettingsStore.getState().updateLocalSetting(name, value);
  return () => set;
}

function syncedSetter<K extends SettingName>(name: K) {
  const set = (value: AppSettings[K]) => useSettingsStore.getState().updateSyncedSetting(name, value);
  return () => set;
}

function setFocusSettings(changes: Partial<FocusSettings>): Promise<SettingsSyncResult> {
  return useSettingsStore.getState().updateSyncedSettings(changes);
}

function setFocusBackgroundAudio({ enabled, track, volume, muted }: Partial<FocusBackgroundAudioSettings>) {
  const { updateLocalSetting } = useSettingsStore.getState();
  if (enabled !== undefined) updateLocalSetting('focusBackgroundAudioEnabled', enabled);
  if (track !== undefined) updateLocalSetting('focusBackgroundAudioTrack', track);
  if (volume !== undefined) updateLocalSetting('focusBackgroundAudioVolume', volume);
  if (muted !== undefined) updateLocalSetting('focusBackgroundAudioMuted', muted);
}

function actionsOf(state: SettingsState) {
  return {
    updateLocalSetting: state.updateLocalSetting,
    updateSyncedSetting: state.updateSyncedSetting,
    updateSyncedSettings: state.updateSyncedSettings,
    applyServerUpdate: state.applyServerUpdate,
    initializeFromServer: state.initializeFromServer,
    resetToDefaults: state.resetToDefaults,
    clearAll: state.clearAll,
  };
}
