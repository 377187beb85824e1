import { randomUUID } from 'node:crypto';
import { areas } from '../areas';
import type { SceneName, Service } from './area';
import { DEMO_EMAIL } from './settings';

export const SCENES = ['empty', 'everyday', 'heavy'] as const satisfies SceneName[];

export interface SeededAccount {
  id: string;
  email: string;
  /** For `Authorization: Bearer` and the browser's store. */
  token: string;
  /** For the `Cookie` header. */
  cookie: string;
}

/** Makes an account in a named state and signs it in; one that exists is signed in on another device. */
export async function fillScene(
  service: Service,
  scene: SceneName,
  address = `${scene}-${randomUUID().slice(0, 8)}@corvanta.example`,
  timezone?: string,
): Promise<SeededAccount> {
  const email = address.toLowerCase();
  const id = findAccount(service, email) ?? (await createSceneAccount(service, scene, email, timezone));
  return { id, email, ...(await service.auth.signIn(email)) };
}

export async function keepDemoAccount(service: Service): Promise<void> {
  if (findAccount(service, DEMO_EMAIL)) return;
  await createSceneAccount(service, 'everyday', DEMO_EMAIL).catch((error) => {
    // Another instance that starts on the same data may have been faster.
    if (!findAccount(service, DEMO_EMAIL)) throw error;
  });
}

async function createSceneAccount(
  service: Service,
  scene: SceneName,
  email: string,
  // Scenes are mostly looked at on the computer that makes them, so its days are theirs.
  timezone = new Intl.DateTimeFormat().resolvedOptions().timeZone,
): Promise<string> {
  const id = await service.auth.createAccount({
    email,
    name: 'Robin',
    timezone,
    preferredLanguage: 'en',
  });
  const { db } = service;
  try {
    db.transaction(() => {
      db.prepare('UPDATE profiles SET onboarding_completed = 1, onboarding_step = 5 WHERE user_id = ?').run(
        id,
      );
      for (const area of areas) area.scenes?.[scene]?.({ id, email, timezone }, service);
    })();
  } catch (error) {
    // Half a scene would pass for a whole one from then on.
    db.prepare('DELETE FROM user WHERE id = ?').run(id);
    throw error;
  }
  return id;
}

function findAccount({ db }: Service, email: string): string | undefined {
  return db.prepare<[string], { id: string }>('SELECT id FROM user WHERE email = ?').get(email)?.id;
}
