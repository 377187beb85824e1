import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Context, Hono } from 'hono';
import type { ProfilePreferences } from '../../../src/domain/account/appUser';
import { pushes } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import type { Mail } from '../../core/outbox';
import { pageTexts, textPage } from '../pageTexts';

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
  const findLanguage = service.db
    .prepare<[string], string | null>('SELECT preferred_language FROM profiles WHERE user_id = ?')
    .pluck();
  const textsFor = (c: Context) => {
    const { language, unsubscribe } = pageTexts(
      findLanguage.get(c.req.query('user') ?? ''),
      c.req.header('accept-language'),
    );
    return { language, ...unsubscribe };
  };
  const unknown = (c: Context) => {
    const texts = textsFor(c);
    return c.html(textPage(texts.unknown, texts.language), 404);
  };
  // Programs that look for harmful links open each of them, so that only the button switches anything off.
  app.get('/unsubscribe', (c) => {
    if (!isSealed(c.req.query())) return unknown(c);
    const { ask, button, language } = textsFor(c);
    return c.html(textPage(ask, language, `<form method="post"><button>${button}</button></form>`));
  });
  app.post('/unsubscribe', (c) => {
    const { user = '', kind = '', ...query } = c.req.query();
    if (!isSealed({ user, kind, ...query })) return unknown(c);
    switchOff.run(`$.${kind}`, user);
    // Without settings: the devices read the user anew.
    service.sockets.push(user, pushes.settingsUpdate, { payload: { settings: {} } });
    const { done, language } = textsFor(c);
    return c.html(textPage(done, language));
  });
}

const sealOf = ({ secrets }: Pick<Service, 'secrets'>, userId: string, kind: string): string =>
  createHmac('sha256', secrets.uploads).update(`unsubscribe ${kind} ${userId}`).digest('base64url');
