import type { FocusContext } from '@/domain/socket/protocol';
import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';

/** What the user is working on right now, as the service knows it. */
export async function getFocusContext(): Promise<FocusContext> {
  const { data: reply } = await apiClient.get('/api/focus/context');
  if (!reply?.success || !reply.data) throw new Error(reply?.error || i18n.t('errors.api.fetch_failed'));
  return reply.data;
}
