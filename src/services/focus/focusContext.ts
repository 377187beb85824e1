import type { FocusContext } from '@/domain/socket/protocol';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';

/** What the user is working on right now, as the service knows it. */
export const getFocusContext = (): Promise<FocusContext> =>
  demandPayload('errors.api.fetch_failed', apiClient.get('/api/focus/context'));
