import { type CustomProfile, EMPTY_PROFILE } from '@/domain/companion/knowledge';
import { apiClient } from '@/services/http/apiClient';
import { payloadOf } from '@/services/http/payloadOf';
import { unlessUnknown } from '@/services/http/unlessUnknown';

const PATH = '/api/auth/profile/custom';

/** Empty for somebody who has written none. Fails when the service doesn't say. */
export async function getUserProfile(): Promise<CustomProfile> {
  const request = payloadOf<Partial<CustomProfile>>('errors.api.fetch_failed', apiClient.get(PATH));
  return { ...EMPTY_PROFILE, ...(await unlessUnknown(request)) };
}

/** Takes the whole profile, with all that the service has sent of it. */
export const saveUserProfile = (profile: CustomProfile): Promise<unknown> =>
  payloadOf('errors.api.save_failed', apiClient.put(PATH, profile));
