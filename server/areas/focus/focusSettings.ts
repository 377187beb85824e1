import { z } from 'zod';
import { pushes } from '../../../src/domain/socket/protocol';
import type { Db } from '../../core/database';
import { endpoint } from '../../core/endpoint';
import { changeTime } from '../../core/input';
import { latestSettings } from '../../core/latestSettings';

const settings = z
  .object({
    autoStartBreaks: z.boolean(),
    autoStartFocus: z.boolean(),
    soundEnabled: z.boolean(),
    vibrationEnabled: z.boolean(),
  })
  .partial();

type Settings = Required<z.output<typeof settings>>;
export type SettingsOf = (userId: string) => Settings;

const DEFAULTS: Settings = {
  autoStartBreaks: false,
  autoStartFocus: false,
  soundEnabled: true,
  vibrationEnabled: true,
};

/** The switches of the focus timer. */
export function focusSettings(db: Db) {
  const find = db.prepare<[string], string>('SELECT settings FROM focus_settings WHERE user_id = ?').pluck();
  const save = db.prepare('INSERT OR REPLACE INTO focus_settings VALUES (?, ?)');
  const latest = latestSettings(db);
  const settingsOf: SettingsOf = (userId) => ({ ...DEFAULTS, ...JSON.parse(find.get(userId) ?? '{}') });
  const change = (userId: string, changes: Partial<Settings>): Settings => {
    const saved = { ...settingsOf(userId), ...changes };
    save.run(userId, JSON.stringify(saved));
    return saved;
  };
  const changeEndpoint = endpoint({
    method: 'PUT',
    path: '/api/focus/settings',
    body: settings.extend({ clientUpdatedAt: changeTime }),
    handle({ user, body: { clientUpdatedAt, ...asked }, push }) {
      const chosen = latest(user.id, asked, clientUpdatedAt);
      if (Object.keys(chosen).length) push(pushes.settingsUpdate, { payload: { settings: chosen } });
      return change(user.id, chosen);
    },
  });
  return { settingsOf, change, endpoint: changeEndpoint };
}
