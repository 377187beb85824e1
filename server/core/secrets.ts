import { randomBytes } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Keys of this installation, made at its first start; only its owner can read them. */
export interface Secrets {
  sessions: string;
  uploads: string;
  googleIssuer: string;
}

export function loadSecrets(dataDir: string): Secrets {
  const file = join(dataDir, 'secrets.json');
  const key = () => randomBytes(32).toString('base64url');
  const fresh: Secrets = { sessions: key(), uploads: key(), googleIssuer: key() };
  try {
    // "wx" leaves the keys of another instance that starts on the same data in place.
    writeFileSync(file, JSON.stringify(fresh), { mode: 0o600, flag: 'wx' });
    return fresh;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    return JSON.parse(readFileSync(file, 'utf8'));
  }
}
