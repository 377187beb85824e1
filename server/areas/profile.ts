import { z } from 'zod';
import { pushes } from '../../src/domain/socket/protocol';
import { clock } from '../../src/platform/clock';
import { accountRecords, LANGUAGE_IDS, LONGEST_NAME, timeZone } from '../auth/accountRecord';
import type { Area, SceneUser, Service } from '../core/area';
import { endpoint, refuse } from '../core/endpoint';
import { changeTime } from '../core/input';
import { latestSettings } from '../core/latestSettings';
import { overviewEndpoints } from './profile/overviewEndpoints';
import { serveUnsubscribing } from './profile/wantedMails';
import { ownPicture } from './storage';
import { storePictures } from './storage/receivedPictures';

const settings = z
  .object({
    preferredLanguage: z.enum([...LANGUAGE_IDS, 'system']),
    timezone: timeZone,
    launchTab: z.enum(['home', 'chat', 'tasks', 'focus']),
    ttsVoice: z.string().max(100).nullable(),
  })
  .partial();

const reports = z
  .object({
    dailyReportEnabled: z.boolean(),
    mealRecipeEnabled: z.boolean(),
    dailyReportInstruction: z.string().max(2000).nullable(),
    mealRecipeInstruction: z.string().max(2000).nullable(),
  })
  .partial();

const switches = z
  .object({
    dailyReportPushEnabled: z.boolean(),
    subscriptionReportPushEnabled: z.boolean(),
    renewalReminderPushEnabled: z.boolean(),
    dailyReportEmailEnabled: z.boolean(),
    habitInactivityEmailEnabled: z.boolean(),
    subscriptionReportEmailEnabled: z.boolean(),
    renewalReminderEmailEnabled: z.boolean(),
    productUpdateEmailEnabled: z.boolean(),
    blogDigestEmailEnabled: z.boolean(),
  })
  .partial();

const changes = z.object({
  clientUpdatedAt: changeTime,
  ...settings.shape,
  ...reports.shape,
  ...switches.shape,
  nickname: z.string().trim().max(LONGEST_NAME).optional(),
  email: z.string().trim().max(320).toLowerCase().optional(),
  avatarUrl: z.string().max(2000).nullish(),
  pushToken: z.string().min(1).max(500).nullish(),
  pushTokenPlatform: z.string().max(20).default('android'),
  pushTokenDeviceId: z.string().max(200).nullish(),
});

/** One device of the user, named by its id or else by its token. */
const device = z
  .object({ deviceId: z.string().max(200), pushToken: z.string().max(500) })
  .partial()
  .refine((target) => target.deviceId || target.pushToken, 'Name a device');

const COLUMNS = {
  preferredLanguage: 'preferred_language',
  timezone: 'timezone',
  launchTab: 'launch_tab',
  ttsVoice: 'tts_voice',
} as const;

/** No settings: on a push without any, the other devices read the user anew. */
const PERSONAL = ['nickname', 'email', 'avatarUrl'] as const;

export const profile: Area = {
  name: 'profile',
  migrations: [
    `CREATE TABLE app_shortcuts (
      user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE, layout TEXT NOT NULL
    ) STRICT`,
  ],
  scenes: { everyday: arrangeShortcuts, heavy: arrangeShortcuts },
  routes: serveUnsubscribing,
  endpoints(service) {
    const { db } = service;
    const records = accountRecords(db);
    const latest = latestSettings(db);
    const findPreferences = db.prepare<[string], { preferences: string }>(
      'SELECT preferences FROM profiles WHERE user_id = ?',
    );
    const savePreferences = db.prepare('UPDATE profiles SET preferences = ? WHERE user_id = ?');
    const saveDayStart = db.prepare('UPDATE profiles SET day_start_minute = ? WHERE user_id = ?');
    const saveImage = db.prepare('UPDATE user SET image = ? WHERE id = ?');
    const saveEmail = db.prepare('UPDATE user SET email = ? WHERE id = ?');
    const hasEmail = db.prepare('SELECT 1 FROM user WHERE email = ?');
    const touch = db.prepare('UPDATE user SET updatedAt = ? WHERE id = ?');
    const saveColumn = Object.entries(COLUMNS).map(([field, column]) => ({
      field: field as keyof typeof COLUMNS,
      statement: db.prepare(`UPDATE profiles SET ${column} = ? WHERE user_id = ?`),
    }));
    // A phone that changes hands, or gets a new token, keeps one row.
    const forgetDevice = db.prepare(
      'DELETE FROM push_devices WHERE token = ? OR (user_id = ? AND device_id = ?)',
    );
    const addDevice = db.prepare(`
      INSERT INTO push_devices (user_id, token, device_id, platform, session_id, registered_at)
      VALUES (?, ?, ?, ?, ?, ?)`);
    const silenceAll = db.prepare('UPDATE push_devices SET disabled = 1 WHERE user_id = ?');
    const switchDevice = db.prepare(`
      UPDATE push_devices SET disabled = ? WHERE user_id = ? AND (device_id = ? OR token = ?)`);

    const readPreferences = (userId: string) => JSON.parse(findPreferences.get(userId)?.preferences ?? '{}');
    const read = (userId: string) => ({ ...records.read(userId), ...readPreferences(userId) });

    return [
      ...overviewEndpoints(db),
      endpoint({ method: 'GET', path: '/api/auth/profile', handle: ({ user }) => read(user.id) }),

      endpoint({
        method: 'PUT',
        path: '/api/auth/profile',
        body: changes,
        handle({ user, body, headers, serviceUrl, push, afterwards }) {
          if (body.nickname !== undefined) {
            if (!body.nickname) throw refuse(200, 'Please enter a name');
            if (body.nickname.length > 50) throw refuse(200, 'Please enter a shorter name');
            records.rename(user.id, body.nickname);
          }
          if (body.email !== undefined && body.email !== user.email) {
            if (!z.email().safeParse(body.email).success) throw refuse(200, 'This is not an e-mail address');
            if (hasEmail.get(body.email)) throw refuse(200, 'This e-mail already has an account');
            const seconds = service.auth.countMail(user.id, headers);
            if (seconds) throw refuse(200, `Please wait ${seconds} seconds before you ask again`);
            const { email } = body;
            // Taken over at once, a confirmed address would leave its owner with one that proves nothing.
            if (records.read(user.id).emailVerified) {
              afterwards(() => service.auth.changeEmail(headers, email));
            } else {
              saveEmail.run(email, user.id);
              afterwards(() => service.auth.sendVerificationMail(headers, email));
            }
          }
          if (body.avatarUrl !== undefined) {
            const picture = body.avatarUrl && ownPicture(service, serviceUrl, user.id, body.avatarUrl);
            saveImage.run(picture || null, user.id);
          }
          if (body.pushToken === null) silenceAll.run(user.id);
          if (body.pushToken) {
            const { pushToken, pushTokenPlatform, pushTokenDeviceId = null } = body;
            forgetDevice.run(pushToken, user.id, pushTokenDeviceId);
            addDevice.run(
              user.id,
              pushToken,
              pushTokenDeviceId,
              pushTokenPlatform,
              user.sessionId,
              clock.now(),
            );
          }
          const chosen = latest(user.id, settings.parse(body), body.clientUpdatedAt);
          for (const { field, statement } of saveColumn) {
            if (chosen[field] !== undefined) statement.run(chosen[field], user.id);
          }
          const reportChanges = reports.parse(body);
          const kept = { ...readPreferences(user.id), ...reportChanges, ...switches.parse(body) };
          savePreferences.run(JSON.stringify(kept), user.id);
          touch.run(new Date(clock.now()).toISOString(), user.id);
          const told = { ...chosen, ...reportChanges };
          if (Object.keys(told).length) push(pushes.settingsUpdate, { payload: { settings: told } });
          if (PERSONAL.some((field) => body[field] !== undefined)) {
            push(pushes.settingsUpdate, { payload: { settings: {} } });
          }
          return read(user.id);
        },
      }),

      endpoint({
        method: 'PUT',
        path: '/api/auth/profile/day-start',
        body: z.object({ dayStartMinute: z.number().int().min(0).max(1439), clientUpdatedAt: changeTime }),
        handle({ user, body: { clientUpdatedAt, ...asked }, push }) {
          const chosen = latest(user.id, asked, clientUpdatedAt);
          if (chosen.dayStartMinute !== undefined) {
            saveDayStart.run(chosen.dayStartMinute, user.id);
            push(pushes.settingsUpdate, { payload: { settings: chosen } });
          }
          return read(user.id);
        },
      }),

      endpoint({
        method: 'GET',
        path: '/api/auth/push-tokens',
        handle: ({ user }) => records.read(user.id).pushTokens,
      }),
      endpoint({
        method: 'DELETE',
        path: '/api/auth/push-tokens',
        body: device,
        handle({ user, body }) {
          switchDevice.run(1, user.id, body.deviceId ?? null, body.pushToken ?? null);
        },
      }),
      endpoint({
        method: 'PUT',
        path: '/api/auth/profile/toggle-notification',
        body: device,
        handle({ user, body }) {
          switchDevice.run(0, user.id, body.deviceId ?? null, body.pushToken ?? null);
          return records.read(user.id).pushTokens;
        },
      }),
      // The service keeps no badge of its own: it counts unread messages when it sends a push.
      endpoint({ method: 'POST', path: '/api/auth/profile/reset-badge', handle: () => null }),

      endpoint({
        method: 'POST',
        path: '/api/auth/avatar',
        body: z.object({ avatar: z.file() }),
        prepare: async ({ user, body: { avatar }, serviceUrl }) =>
          (await storePictures(service, serviceUrl, user.id, [avatar]))[0]?.url,
        handle({ user, prepared: avatarUrl }) {
          saveImage.run(avatarUrl, user.id);
          touch.run(new Date(clock.now()).toISOString(), user.id);
          return { avatarUrl };
        },
      }),
    ];
  },
};

function arrangeShortcuts(user: SceneUser, { db }: Service): void {
  const layout = {
    pinned: ['habits', 'health', 'fridge', 'subscriptions', 'routine'],
    more: ['cabinet', 'quillbeam'],
  };
  db.prepare('INSERT INTO app_shortcuts VALUES (?, ?)').run(user.id, JSON.stringify(layout));
}
