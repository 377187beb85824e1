import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';
import { pathId } from '@/services/http/pathId';
import { payloadOf } from '@/services/http/payloadOf';

export interface DMUserResult {
  id: string;
  nickname: string;
  /** Enough of the address to tell two people of one name apart. */
  emailHint: string;
  avatarUrl: string | null;
}

export type PublicUser = Omit<DMUserResult, 'emailHint'>;

/** People to write to, by a part of their name or by their whole address. */
export async function searchUsers(q: string): Promise<DMUserResult[]> {
  try {
    const request = apiClient.get('/api/users/search', { params: { q } });
    return (await payloadOf<{ users?: DMUserResult[] }>('errors.api.fetch_failed', request))?.users ?? [];
  } catch (error) {
    console.log('[UserAPI] Failed to search users:', error instanceof Error ? error.message : 'unknown');
    throw error;
  }
}

export async function getUserById(id: string): Promise<PublicUser> {
  try {
    const request = apiClient.get(`/api/users/${pathId(id)}`);
    const user = (await payloadOf<{ user?: PublicUser }>('errors.api.not_found', request))?.user;
    if (!user) throw new Error(i18n.t('errors.api.not_found'));
    return user;
  } catch (error) {
    console.log('[UserAPI] Failed to get user:', error instanceof Error ? error.message : 'unknown');
    throw error;
  }
}
