import { z } from 'zod';
import {
  COMPANION_NAME_MAX_LENGTH,
  COMPANION_PHOTO_MAX_BYTES,
  type CompanionStatus,
  PERSONALITY_MAX_LENGTH,
} from '../../../src/domain/companion/companion';
import { pushes } from '../../../src/domain/socket/protocol';
import { clock } from '../../../src/platform/clock';
import { accountRecords } from '../../auth/accountRecord';
import type { Service } from '../../core/area';
import { type Call, type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { companionWorks, GENERATIONS_PER_MONTH } from './works';

const PATH = '/api/companion';

/** How the user's companion looks, what it is called and how it speaks. */
export function personaEndpoints(service: Service): Endpoint[] {
  const { db } = service;
  const works = companionWorks(service);
  const records = accountRecords(db);
  const touch = db.prepare('UPDATE user SET updatedAt = ? WHERE id = ?');
  const save = (column: string) => db.prepare(`UPDATE profiles SET ${column} = ? WHERE user_id = ?`);
  const saveName = save('companion_name');
  const savePersonality = save('companion_personality');
  const saveLook = save('companion_avatar_url');

  function statusOf(userId: string): CompanionStatus {
    const { companionAvatarUrl, companionName, companionPersonality } = records.read(userId);
    const state = works.lookState(userId);
    const settled = companionAvatarUrl ? 'ready' : state ? 'disabled' : 'none';
    return {
      status: state === 'running' ? 'generating' : state === 'failed' ? 'failed' : settled,
      avatarUrl: companionAvatarUrl,
      name: companionName,
      personality: companionPersonality,
      generationsRemaining: works.remaining(userId, 'look'),
      generationsPerMonth: GENERATIONS_PER_MONTH,
    };
  }

  /** On a push without settings the other devices read the user anew. */
  function changed({
    user,
    push,
  }: Pick<Call<unknown, unknown, unknown, { id: string }>, 'push' | 'user'>): null {
    touch.run(new Date(clock.now()).toISOString(), user.id);
    push(pushes.settingsUpdate, { payload: { settings: {} } });
    return null;
  }

  return [
    endpoint({
      method: 'GET',
      path: `${PATH}/status`,
      handle({ user }) {
        works.noteVisit(user.id, 'look');
        return statusOf(user.id);
      },
    }),
    endpoint({
      method: 'POST',
      path: `${PATH}/customize`,
      body: z.object({ photo: z.file() }),
      async prepare({ body: { photo } }) {
        if (photo.size > COMPANION_PHOTO_MAX_BYTES)
          throw refuse(413, { code: 'FILE_TOO_LARGE', message: 'The photo is larger than 5 MB' });
        return new Uint8Array(await photo.arrayBuffer());
      },
      handle({ user, prepared: photo, serviceUrl, afterwards }) {
        const work = works.begin(user.id, 'look', serviceUrl, { photo });
        afterwards(() => works.run(work));
        return statusOf(user.id);
      },
    }),
    endpoint({
      method: 'DELETE',
      path: PATH,
      handle(call) {
        works.stopLook(call.user.id);
        saveLook.run(null, call.user.id);
        return changed(call);
      },
    }),
    endpoint({
      method: 'GET',
      path: `${PATH}/stickers`,
      handle({ user }) {
        works.noteVisit(user.id, 'stickers');
        return works.stickers(user.id);
      },
    }),
    endpoint({
      method: 'POST',
      path: `${PATH}/stickers/generate`,
      handle({ user, serviceUrl, afterwards }) {
        if (!records.read(user.id).companionAvatarUrl)
          throw refuse(409, { code: 'NO_AVATAR', message: 'There is no look to draw stickers of' });
        const work = works.begin(user.id, 'stickers', serviceUrl, { colors: works.lookColors(user.id) });
        afterwards(() => works.run(work));
        return works.stickers(user.id);
      },
    }),
    endpoint({
      method: 'PATCH',
      path: `${PATH}/name`,
      body: z.object({ name: textOf(COMPANION_NAME_MAX_LENGTH) }),
      handle(call) {
        saveName.run(call.body.name, call.user.id);
        return changed(call);
      },
    }),
    endpoint({
      method: 'PATCH',
      path: `${PATH}/personality`,
      body: z.object({ personality: textOf(PERSONALITY_MAX_LENGTH) }),
      handle(call) {
        savePersonality.run(call.body.personality, call.user.id);
        return changed(call);
      },
    }),
  ];
}

/** Nothing but blanks means the default, as null does. */
const textOf = (most: number) =>
  z
    .string()
    .trim()
    .max(most)
    .nullable()
    .transform((text) => text || null);
