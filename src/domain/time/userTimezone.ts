let readSetting: () => string | null | undefined = () => null;

/** Names where the user's time zone is kept. */
export function readUserTimezoneFrom(reader: () => string | null | undefined): void {
  readSetting = reader;
}

/** The zone of the user's settings, else the device's. */
export function getUserTimezone(): string {
  try {
    return readSetting() || getDeviceTimezone();
  } catch {
    return getDeviceTimezone();
  }
}

export function getDeviceTimezone(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || UNREADABLE;
  } catch {
    return UNREADABLE;
  }
}

const UNREADABLE = 'Asia/Shanghai';
