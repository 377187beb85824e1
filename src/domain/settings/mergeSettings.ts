import type { AppSettings, DirtyKeys, SettingName } from './appSettings';

/** Settings as the service sends them; a field without a value is not set there. */
export type ServerSettings = Partial<Record<SettingName, unknown>>;

/**
 * Takes values of the service into the settings, except those that this device has changed and the service
 * has not confirmed. Gives back the same record when nothing was taken.
 */
export function mergeServerSettings(
  settings: AppSettings,
  incoming: ServerSettings,
  dirty: DirtyKeys,
): AppSettings {
  const taken = Object.entries(incoming).filter(
    ([name, value]) => value !== undefined && value !== null && !dirty[name as SettingName],
  );
  return taken.length > 0 ? { ...settings, ...Object.fromEntries(taken) } : settings;
}

export function markDirty(dirty: DirtyKeys, names: readonly SettingName[], changedAt: string): DirtyKeys {
  return { ...dirty, ...Object.fromEntries(names.map((name) => [name, changedAt])) };
}

export function unmarkDirty(dirty: DirtyKeys, names: readonly SettingName[]): DirtyKeys {
  return Object.fromEntries(Object.entries(dirty).filter(([name]) => !names.includes(name as SettingName)));
}

interface StoredSettings {
  settings: AppSettings;
  dirtySyncedKeys: DirtyKeys;
}

/** What the service has not confirmed. */
export function unsentSettings({ settings, dirtySyncedKeys }: StoredSettings) {
  const names = Object.keys(dirtySyncedKeys ?? {}) as SettingName[];
  if (names.length === 0) return null;
  return { settings: Object.fromEntries(names.map((name) => [name, settings[name]])), dirtySyncedKeys };
}
