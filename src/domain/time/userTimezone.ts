import { clock } from '@/platform/clock';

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

/** Asking the platform is slow, and a traveller's device changes its zone while the app runs. */
export function getDeviceTimezone(): string {
  const now = clock.now();
  if (!(Math.abs(now - device.readAt) < READ_EVERY_MS)) device = { zone: readDeviceTimezone(), readAt: now };
  return device.zone;
}

const READ_EVERY_MS = 10_000;
let device = { zone: '', readAt: Number.NaN };

function readDeviceTimezone(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || UNREADABLE;
  } catch {
    return UNREADABLE;
  }
}

const UNREADABLE = 'Asia/Shanghai';
