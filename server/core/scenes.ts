import { randomUUID } from 'node:crypto';
import { areas } from '../areas';
import type { SceneName, Service } from './area';

export const SCENES = ['empty', 'everyday', 'heavy'] as const satisfies SceneName[];

/** Scenes are looked at on the computer that makes them, so its days are theirs. */
const TIME_ZONE = new Intl.DateTimeFormat().resolvedOptions().timeZone;

export interface SeededAccount {
  id: string;
  email: string;
  /** For `Authorization: Bearer` and the browser's store. */
  token: string;
  /** For the `Cookie` header. */
  cookie: string;
}

/** Makes an account in a named state and signs it in. */
export async function fillScene(
  service: Service,
  scene: SceneName,
  email = `${scene}-${randomUUID().slice(0, 8)}@corvanta.example`,
): Promise<SeededAccount> {
  const id = await createSceneAccount(service, scene, email.toLowerCase());
  return { id, email: email.toLowerCase(), ...(await service.auth.signIn(email)) };
}

/** The account that a newcomer can look around in. */
export const DEMO_EMAIL = 'demo@corvanta.example';

export async function keepDemoAccount(service: Service): Promise<void> {
  const find = service.db.prepare('SELECT 1 FROM user WHERE email = ?');
  if (find.get(DEMO_EMAIL)) return;
  await createSceneAccount(service, 'everyday', DEMO_EMAIL).catch((error) => {
    // Another instance that starts on the same data may have been faster.
    if (!find.get(DEMO_EMAIL)) throw error;
  });
}

async function createSceneAccount(service: Service, scene: SceneName, email: string): Promise<string> {
  const id = await service.auth.createAccount({
    email,
    name: 'Robin',
    timezone: TIME_ZONE,
    preferredLanguage: 'en',
  });
  service.db.transaction(() => {
    service.db
      .prepare('UPDATE profiles SET onboarding_completed = 1, onboarding_step = 5 WHERE user_id = ?')
      .run(id);
    for (const area of areas) area.scenes?.[scene]?.({ id, email, timezone: TIME_ZONE }, service);
  })();
  return id;
}
