import { type AppSettings, DEFAULT_SETTINGS } from './appSettings';
import { mergeServerSettings } from './mergeSettings';
import { migrateSettings } from './migrateSettings';

const filledIn = {
  voiceTranscriptionMode: 'batch',
  voiceEnablePunc: true,
  voiceEnableDdc: true,
  focusBackgroundAudioEnabled: true,
  focusBackgroundAudioTrack: 'softRain',
  focusBackgroundAudioVolume: 0.4,
  focusBackgroundAudioMuted: false,
  launchTab: 'home',
  shakeSensitivity: 'high',
  ttsTone: 'warm',
};

test.each([
  ['the oldest record gets everything', 0, { voiceTranscriptionMode: 'legacy' }, filledIn],
  [
    'what the user chose stays',
    0,
    { voiceTranscriptionMode: 'streaming', voiceEnablePunc: false, launchTab: null, ttsVoice: 'shimmer' },
    { ...filledIn, voiceTranscriptionMode: 'streaming', voiceEnablePunc: false, ttsVoice: 'shimmer' },
  ],
  [
    'only later steps run',
    3,
    { launchTab: null },
    { launchTab: null, shakeSensitivity: 'high', ttsTone: 'warm' },
  ],
  ['the former default voice goes', 5, { ttsVoice: 'nova' }, {}],
  ['a record from today stays as it is', 6, { ttsVoice: 'nova' }, { ttsVoice: 'nova' }],
])('migration: %s', (_name, version, settings, expected) => {
  const stored = { settings, lastSyncAt: null };
  expect(migrateSettings(stored, version)).toEqual({ settings: expected, lastSyncAt: null });
});

test('a stored record without settings has nothing to migrate', () => {
  expect(migrateSettings(null, 0)).toBeNull();
  expect(migrateSettings({ settings: null }, 0)).toEqual({ settings: null });
});

test.each<[string, Parameters<typeof mergeServerSettings>[1], Partial<AppSettings>]>([
  ['values are taken', { dayStartMinute: 0, launchTab: 'chat' }, { dayStartMinute: 0, launchTab: 'chat' }],
  [
    'a change that is on its way out wins',
    { timezone: 'Asia/Tokyo', dayStartMinute: 60 },
    { dayStartMinute: 60 },
  ],
  ['fields without a value are not set', { ttsVoice: null, launchTab: undefined }, {}],
])('service values: %s', (_name, incoming, taken) => {
  const settings = { ...DEFAULT_SETTINGS, timezone: 'Europe/Rome', dayStartMinute: 30 };
  const merged = mergeServerSettings(settings, incoming, { timezone: true });
  expect(merged).toEqual({ ...settings, ...taken });
  expect(merged === settings).toBe(Object.keys(taken).length === 0);
});
