import type { AppSettings } from './appSettings';

export const SETTINGS_VERSION = 6;

type StoredSettings = Partial<Omit<AppSettings, 'voiceTranscriptionMode'>> & {
  voiceTranscriptionMode?: AppSettings['voiceTranscriptionMode'] | 'legacy';
};

/** What each version added, in their order; a record takes the steps from its own version on. */
const STEPS: ((settings: StoredSettings) => StoredSettings)[] = [
  (settings) => ({
    ...withMissing(settings, {
      voiceTranscriptionMode: 'batch',
      voiceEnablePunc: true,
      voiceEnableDdc: true,
    }),
    ...(settings.voiceTranscriptionMode === 'legacy' && { voiceTranscriptionMode: 'batch' }),
  }),
  (settings) =>
    withMissing(settings, {
      focusBackgroundAudioEnabled: true,
      focusBackgroundAudioTrack: 'softRain',
      focusBackgroundAudioVolume: 0.4,
      focusBackgroundAudioMuted: false,
    }),
  (settings) => withMissing(settings, { launchTab: 'home' }),
  (settings) => withMissing(settings, { shakeSensitivity: 'high' }),
  (settings) => withMissing(settings, { ttsTone: 'warm' }),
  ({ ttsVoice, ...settings }) => (ttsVoice === 'nova' || !ttsVoice ? settings : { ...settings, ttsVoice }),
];

/** Brings the stored record of an older app up to date. */
export function migrateSettings<T>(stored: T, version: number): T {
  const settings = (stored as { settings?: StoredSettings } | null)?.settings;
  if (!settings || typeof settings !== 'object') return stored;
  const migrated = STEPS.slice(Math.max(0, version)).reduce((record, step) => step(record), settings);
  return { ...stored, settings: migrated };
}

function withMissing(settings: StoredSettings, values: StoredSettings): StoredSettings {
  const missing = Object.entries(values).filter(
    ([name]) => (settings[name as keyof StoredSettings] ?? null) === null,
  );
  return { ...settings, ...Object.fromEntries(missing) };
}
