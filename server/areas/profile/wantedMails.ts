import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Hono } from 'hono';
import type { ProfilePreferences } from '../../../src/domain/account/appUser';
import { pushes } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import { htmlPage } from '../../core/htmlPage';
import type { Mail } from '../../core/outbox';

export type MailSwitch = Extract<keyof ProfilePreferences, `${string}EmailEnabled`>;

/**
 * Sends mails that their readers can switch off, in the app or by the link at their bottom. An address that nobody has
 * confirmed may be a stranger's, so it gets none.
 */
export function wantedMails(service: Pick<Service, 'db' | 'outbox' | 'secrets' | 'url'>) {
  const find = service.db
    .prepare<[string, string], string>(`
      SELECT email FROM user JOIN profiles ON user_id = id
      WHERE id = ? AND emailVerified AND coalesce(preferences ->> ?, 1)`)
    .pluck();
  return (userId: string, kind: MailSwitch, mail: Pick<Mail, 'subject' | 'text'>): void => {
    const to = find.get(userId, `$.${kind}`);
    if (!to) return;
    const query = new URLSearchParams({ user: userId, kind, seal: sealOf(service, userId, kind) });
    service.outbox.mail({ ...mail, to, unsubscribe: `${service.url}/unsubscribe?${query}` });
  };
}

/** The page behind those links. */
export function serveUnsubscribing(app: Hono, service: Service): void {
  const switchOff = service.db.prepare(
    "UPDATE profiles SET preferences = json_set(preferences, ?, json('false')) WHERE user_id = ?",
  );
  const isSealed = ({ user = '', kind = '', seal = '' }: Record<string, string>): boolean => {
    const [given, expected] = [Buffer.from(seal), Buffer.from(sealOf(service, user, kind))];
    return given.length === expected.length && timingSafeEqual(given, expected);
  };
  // Programs that look for harmful links open each of them, so that only the button switches anything off.
  app.get('/unsubscribe', (c) => (isSealed(c.req.query()) ? c.html(ASKED) : c.html(UNKNOWN, 404)));
  app.post('/unsubscribe', (c) => {
    const { user = '', kind = '', ...query } = c.req.query();
    if (!isSealed({ user, kind, ...query })) return c.html(UNKNOWN, 404);
    switchOff.run(`$.${kind}`, user);
    // Without settings: the devices read the user anew.
    service.sockets.push(user, pushes.settingsUpdate, { payload: { settings: {} } });
    return c.html(DONE);
  });
}

const sealOf = ({ secrets }: Pick<Service, 'secrets'>, userId: string, kind: string): string =>
  createHmac('sha256', secrets.uploads).update(`unsubscribe ${kind} ${userId}`).digest('base64url');

const ASKED = htmlPage(
  'Unsubscribe?',
  '<p>These e-mails won’t come any more.</p><form method="post"><button>Unsubscribe</button></form>',
);

const DONE = htmlPage(
  'You are unsubscribed',
  '<p>These e-mails won’t come any more. You can have them again in Corvanta, under Notifications.</p>',
);

const UNKNOWN = htmlPage(
  'This link doesn’t work',
  '<p>You can switch e-mails off in Corvanta, under Notifications.</p>',
);
