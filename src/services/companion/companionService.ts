import type { CompanionStatus, CompanionStickerPack } from '@/domain/companion/companion';
import { appendFile } from '@/platform/localFile';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

const PATH = '/api/companion';

interface CompanionPhoto {
  uri: string;
  fileName?: string | null;
  mimeType?: string;
}

export const getCompanionStatus = (): Promise<CompanionStatus> =>
  demandPayload('errors.api.fetch_failed', apiClient.get(`${PATH}/status`));

/** Has a new look made of a photo; the service takes minutes for it. */
export async function customizeCompanion({ uri, fileName, mimeType }: CompanionPhoto): Promise<void> {
  const form = new FormData();
  const type = mimeType || 'image/jpeg';
  await appendFile(form, 'photo', { uri, type, name: fileName || 'companion.jpg' });
  const headers = { 'Content-Type': 'multipart/form-data' };
  await payloadOf('errors.api.save_failed', apiClient.post(`${PATH}/customize`, form, { headers }));
}

/** Takes back the look only. */
export const removeCompanion = (): Promise<unknown> =>
  payloadOf('errors.api.delete_failed', apiClient.delete(PATH));

export const getStickerPack = (): Promise<CompanionStickerPack> =>
  demandPayload('errors.api.fetch_failed', apiClient.get(`${PATH}/stickers`));

/** Has a new pack drawn of the companion's look, one sticker after the other. */
export const generateStickerPack = (): Promise<unknown> =>
  payloadOf('errors.api.save_failed', apiClient.post(`${PATH}/stickers/generate`));

/** Null is the default one, here and for the name. */
export const updateCompanionPersonality = (personality: string | null): Promise<unknown> =>
  payloadOf('errors.api.save_failed', apiClient.patch(`${PATH}/personality`, { personality }));

export const updateCompanionName = (name: string | null): Promise<unknown> =>
  payloadOf('errors.api.save_failed', apiClient.patch(`${PATH}/name`, { name }));
