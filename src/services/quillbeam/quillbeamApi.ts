import type { QuillbeamHealth, QuillbeamHistoryPage, QuillbeamQueueItem } from '@/domain/quillbeam/queueItem';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { pathId } from '@/services/http/pathId';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

const HISTORY_PAGE_SIZE = 20;

/** The bot on the user's computer, which is only ever reached through the service. */
export const quillbeamApi = {
  /** Makes a new token for the desktop; the last one ends. */
  generateUserToken: async (): Promise<string> => {
    const request = apiClient.post('/api/devices/generate-user-token');
    return (await demandPayload<{ token: string }>('errors.api.create_failed', request)).token;
  },
  hasDesktopToken: async (): Promise<boolean> => {
    const request = apiClient.get('/api/devices/has-desktop-token');
    return !!(await payloadOf<{ hasToken?: boolean }>('errors.api.fetch_failed', request))?.hasToken;
  },
  getDesktopToken: async (): Promise<string | null> => {
    const request = apiClient.get('/api/devices/desktop-token');
    return (await payloadOf<{ token?: string | null }>('errors.api.fetch_failed', request))?.token || null;
  },
  /** Links the desktop that shows the code of this session; answers the token when the service tells it. */
  confirmPairing: async (sessionId: string, options: RequestOptions): Promise<string | null> => {
    const request = apiClient.post('/api/devices/pairing/confirm', { sessionId }, options);
    const answer = await payloadOf<{ token?: string }>('quillbeam.scan_failed', request);
    if (answer && !answer.token) throw new Error('The pairing was not confirmed');
    return answer?.token ?? null;
  },
  sendMessage: async (
    prompt: string,
    conversationId: string | null,
    workDir: string | null,
    options: RequestOptions,
  ): Promise<QuillbeamQueueItem['id']> => {
    const body = { prompt, workDir, ...(conversationId && { conversationId }) };
    const request = apiClient.post('/api/desktop-queue/send', body, options);
    return (await demandPayload<Pick<QuillbeamQueueItem, 'id'>>('errors.send_message_failed', request)).id;
  },
  getMessageStatus: (id: QuillbeamQueueItem['id']): Promise<QuillbeamQueueItem> =>
    demandPayload('errors.api.fetch_failed', apiClient.get(`/api/desktop-queue/status/${pathId(id)}`)),
  getHistory: (conversationId: string | null, cursor: string | null): Promise<QuillbeamHistoryPage> => {
    const params = {
      limit: HISTORY_PAGE_SIZE,
      ...(cursor && { cursor }),
      ...(conversationId && { conversationId }),
    };
    return demandPayload('errors.api.fetch_failed', apiClient.get('/api/desktop-queue/history', { params }));
  },
  checkHealth: (): Promise<QuillbeamHealth> =>
    demandPayload('errors.api.fetch_failed', apiClient.get('/api/desktop-queue/health')),
};
