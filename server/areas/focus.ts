import { z } from 'zod';
import { type FocusContext, pushes } from '../../src/domain/socket/protocol';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';

const settings = z
  .object({
    autoStartBreaks: z.boolean(),
    autoStartFocus: z.boolean(),
    soundEnabled: z.boolean(),
    vibrationEnabled: z.boolean(),
  })
  .partial();

const DEFAULTS = {
  autoStartBreaks: false,
  autoStartFocus: false,
  soundEnabled: true,
  vibrationEnabled: true,
};

export const focus: Area = {
  name: 'focus',
  migrations: [
    `CREATE TABLE focus_settings (
      user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE, settings TEXT NOT NULL
    ) STRICT`,
  ],
  endpoints({ db }) {
    const find = db.prepare<[string], { settings: string }>(
      'SELECT settings FROM focus_settings WHERE user_id = ?',
    );
    const save = db.prepare('INSERT OR REPLACE INTO focus_settings VALUES (?, ?)');
    return [
      endpoint({ method: 'GET', path: '/api/focus/context', handle: nothingRunning }),
      endpoint({
        method: 'PUT',
        path: '/api/focus/settings',
        body: settings,
        handle({ user, body, push }) {
          const saved = { ...DEFAULTS, ...JSON.parse(find.get(user.id)?.settings ?? '{}'), ...body };
          save.run(user.id, JSON.stringify(saved));
          push(pushes.settingsUpdate, { payload: { settings: body } });
          return saved;
        },
      }),
    ];
  },
  scenes: {
    everyday(user, { db }) {
      const settings = { ...DEFAULTS, autoStartBreaks: true };
      db.prepare('INSERT INTO focus_settings VALUES (?, ?)').run(user.id, JSON.stringify(settings));
    },
  },
  socketHandlers: () => ({
    'focus:request_state': (socket) => socket.emit(pushes.focusContext, nothingRunning()),
    focus_action: (_socket, _action, answer) =>
      answer?.({ success: false, error: 'Focus sessions are not shared on this service yet' }),
  }),
};

/** No session is kept on the service yet. */
function nothingRunning(): FocusContext {
  return { currentTask: null, currentHabit: null, session: null, serverNow: Date.now() };
}
