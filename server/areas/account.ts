import { createHash, randomInt } from 'node:crypto';
import { z } from 'zod';
import { clock } from '../../src/platform/clock';
import { accountRecords } from '../auth/accountRecord';
import { mailTexts } from '../auth/mailTexts';
import type { Area } from '../core/area';
import { endpoint, refuse } from '../core/endpoint';
import { createRateLimit } from '../core/rateLimit';
import { removeFiles } from './storage';

const CODE_TRIES = 5;
const CODE_LIFE_MS = 10 * 60_000;
const DELETION_KNOWN_MS = 24 * 60 * 60_000;

export const account: Area = {
  name: 'account',
  migrations: [
    `CREATE TABLE deletion_codes (
      user_id TEXT PRIMARY KEY REFERENCES user(id) ON DELETE CASCADE,
      hash TEXT NOT NULL, tries INTEGER NOT NULL DEFAULT 0, expires_at INTEGER NOT NULL
    ) STRICT`,
    'CREATE TABLE deletions (proof TEXT PRIMARY KEY, at INTEGER NOT NULL) STRICT',
  ],
  endpoints(service) {
    const { db, outbox } = service;
    const records = accountRecords(db);
    const deletionMails = createRateLimit(1, 60_000);
    const verificationMails = createRateLimit(1, 60_000);
    const saveCode = db.prepare(
      'INSERT OR REPLACE INTO deletion_codes (user_id, hash, expires_at) VALUES (?, ?, ?)',
    );
    const tryCode = db.prepare<[string, number, number], { hash: string }>(`
      UPDATE deletion_codes SET tries = tries + 1 WHERE user_id = ? AND tries < ? AND expires_at > ?
      RETURNING hash`);
    const textsFor = mailTexts(db);
    const deleteUser = db.prepare('DELETE FROM user WHERE id = ?');
    const saveDeletion = db.prepare('INSERT INTO deletions VALUES (?, ?)');
    const findDeletion = db.prepare('SELECT 1 FROM deletions WHERE proof = ?');
    const forgetDeletions = db.prepare('DELETE FROM deletions WHERE at < ?');
    const findPassword = db.prepare(`
      SELECT 1 FROM account WHERE userId = ? AND providerId = 'credential' AND password IS NOT NULL`);

    return [
      endpoint({
        method: 'GET',
        path: '/api/auth/account/has-password',
        handle: ({ user }) => ({ hasPassword: !!findPassword.get(user.id) }),
      }),

      endpoint({
        method: 'POST',
        path: '/api/auth/account/send-delete-code',
        handle({ user, headers, afterwards }) {
          const seconds = deletionMails(user.id);
          if (seconds) throw refuse(429, `Please wait ${seconds} seconds before you ask again`);
          const code = String(randomInt(1_000_000)).padStart(6, '0');
          saveCode.run(user.id, hash(code), clock.now() + CODE_LIFE_MS);
          const { deletionCode: subject } = textsFor(user.id, headers);
          afterwards(() => outbox.mail({ to: user.email, subject, code }));
        },
      }),

      endpoint({
        method: 'DELETE',
        path: '/api/auth/account',
        auth: 'optional',
        body: z.object({ verificationCode: z.string() }),
        handle({ user, body, headers, afterwards }) {
          // Whoever lost the answer asks again, with a session that went with the account.
          const session = headers.get('authorization') ?? headers.get('cookie');
          const proof = hash(`${session}\n${body.verificationCode}`);
          if (!user && findDeletion.get(proof)) return null;
          if (!user) throw refuse(401, 'UNAUTHORIZED');
          const expected = tryCode.get(user.id, CODE_TRIES, clock.now());
          // Returned, not thrown: a wrong try has to stay counted.
          if (expected?.hash !== hash(body.verificationCode)) return refuse(400, 'Invalid or expired code');
          deleteUser.run(user.id);
          forgetDeletions.run(clock.now() - DELETION_KNOWN_MS);
          saveDeletion.run(proof, clock.now());
          afterwards(() => {
            removeFiles(service, user.id);
            service.sockets.dropEnded(user.id);
          });
        },
      }),

      endpoint({
        method: 'POST',
        path: '/api/auth/resend-verification',
        handle({ user, headers, afterwards }) {
          if (records.read(user.id).emailVerified)
            throw refuse(200, 'This e-mail address is confirmed already');
          const seconds = verificationMails(user.id) || service.auth.countMail(user.id, headers);
          if (seconds) throw refuse(200, `Please wait ${seconds} seconds before you ask again`);
          afterwards(() => service.auth.sendVerificationMail(headers, user.email));
        },
      }),
    ];
  },
};

function hash(code: string): string {
  return createHash('sha256').update(code).digest('base64');
}
