import { z } from 'zod';
import type { PushDevice } from '../../src/domain/account/appUser';
import { LANGUAGES } from '../../src/i18n/languages';
import type { Db } from '../core/database';

export const accountMigrations = [
  `CREATE TABLE profiles (
    user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE,
    timezone TEXT, preferred_language TEXT, day_start_minute INTEGER, launch_tab TEXT, tts_voice TEXT,
    companion_avatar_url TEXT, companion_name TEXT, companion_personality TEXT,
    onboarding_completed INTEGER NOT NULL DEFAULT 0, onboarding_step INTEGER NOT NULL DEFAULT 0,
    onboarding_tags TEXT NOT NULL DEFAULT '[]',
    preferences TEXT NOT NULL DEFAULT '{}'
  ) STRICT;
  CREATE TABLE push_devices (
    user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    token TEXT NOT NULL, device_id TEXT, platform TEXT NOT NULL, disabled INTEGER NOT NULL DEFAULT 0,
    session_id TEXT REFERENCES session(id) ON DELETE CASCADE, registered_at INTEGER NOT NULL,
    PRIMARY KEY (user_id, token)
  ) STRICT`,
  // A changed password replaces the session under a phone that stays signed in, so nothing may go with the old one.
  `CREATE TABLE devices (
    user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
    token TEXT NOT NULL, device_id TEXT, platform TEXT NOT NULL, disabled INTEGER NOT NULL DEFAULT 0,
    session_id TEXT NOT NULL, registered_at INTEGER NOT NULL,
    PRIMARY KEY (user_id, token)
  ) STRICT;
  INSERT INTO devices SELECT * FROM push_devices WHERE session_id IS NOT NULL;
  DROP TABLE push_devices;
  ALTER TABLE devices RENAME TO push_devices`,
  'ALTER TABLE profiles ADD COLUMN setting_times TEXT',
];

export const LANGUAGE_IDS = LANGUAGES.map(({ id }) => id);

/** People are looked for by it, so it is short whichever way it comes. */
export const LONGEST_NAME = 50;

export const timeZone = z.string().refine(isTimeZone, 'Unknown time zone');

/** The user as the session, the sign-in replies and the profile show it; every field is always there. */
interface AccountRecord {
  id: string;
  email: string;
  emailVerified: boolean;
  name: string;
  nickname: string;
  image: string | null;
  avatarUrl: string | null;
  companionAvatarUrl: string | null;
  companionName: string | null;
  companionPersonality: string | null;
  timezone: string | null;
  preferredLanguage: string | null;
  dayStartMinute: number | null;
  launchTab: string | null;
  ttsVoice: string | null;
  onboardingCompleted: boolean;
  onboardingStep: number;
  pushToken: string | null;
  pushTokens: PushDevice[];
  createdAt: string;
  updatedAt: string;
}

interface AccountRecords {
  /** The first call for a new user decides the time zone and the language. */
  read(userId: string, first?: { timezone?: unknown; preferredLanguage?: unknown }): AccountRecord;
  /** How they are called. */
  rename(userId: string, nickname: string): void;
}

export function accountRecords(db: Db): AccountRecords {
  const create = db.prepare(
    'INSERT OR IGNORE INTO profiles (user_id, timezone, preferred_language) VALUES (?, ?, ?)',
  );
  const find = db.prepare<[string], Record<string, never>>(`
    SELECT id, email, emailVerified, name, name AS nickname, image, image AS avatarUrl,
      companion_avatar_url AS companionAvatarUrl, companion_name AS companionName,
      companion_personality AS companionPersonality, timezone, preferred_language AS preferredLanguage,
      day_start_minute AS dayStartMinute, launch_tab AS launchTab, tts_voice AS ttsVoice,
      onboarding_completed AS onboardingCompleted, onboarding_step AS onboardingStep, createdAt, updatedAt
    FROM user JOIN profiles ON user_id = id WHERE id = ?`);
  const findDevices = db.prepare<[string], { disabled: number } & Omit<PushDevice, 'disabled'>>(`
    SELECT token, device_id AS deviceId, platform, disabled FROM push_devices
    WHERE user_id = ? AND session_id IN (SELECT id FROM session) ORDER BY registered_at DESC`);

  const rename = db.prepare('UPDATE user SET name = ? WHERE id = ?');

  return {
    rename: (userId, nickname) => void rename.run(nickname, userId),
    read(userId, first = {}) {
      const zone = timeZone.safeParse(first.timezone).data ?? null;
      create.run(userId, zone, z.enum(LANGUAGE_IDS).safeParse(first.preferredLanguage).data ?? null);
      const row = find.get(userId) as unknown as AccountRecord;
      const pushTokens = findDevices
        .all(userId)
        .map((device) => ({ ...device, disabled: !!device.disabled }));
      return {
        ...row,
        emailVerified: !!row.emailVerified,
        onboardingCompleted: !!row.onboardingCompleted,
        pushToken: pushTokens.find((device) => !device.disabled)?.token ?? null,
        pushTokens,
      };
    },
  };
}

function isTimeZone(name: string): boolean {
  try {
    return !!new Intl.DateTimeFormat('en', { timeZone: name });
  } catch {
    return false;
  }
}
