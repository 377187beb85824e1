import type { AINotebookSnapshot, Notebook } from '@/domain/companion/knowledge';
import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';
import { unlessUnknown } from '@/services/http/unlessUnknown';

interface Answer {
  notebook: Notebook | null;
}

/** Null before the first one was written. */
export async function getNotebook(): Promise<Notebook | null> {
  const request = apiClient.get('/api/notebook');
  return (await payloadOf<Answer>('notebook.error_fetch_failed', request))?.notebook ?? null;
}

/** Has the first notebook written, or with `force` the one that is there anew. */
export async function generateNotebook(force = false): Promise<Notebook> {
  const request = apiClient.post(`/api/notebook/generate${force ? '?force=true' : ''}`);
  const answer = await payloadOf<Answer>('notebook.generate_failed_desc', request);
  if (!answer?.notebook) throw new Error(i18n.t('notebook.generate_failed_desc'));
  return answer.notebook;
}

export interface SnapshotPage {
  items: AINotebookSnapshot[];
  nextCursor?: string | null;
}

const SNAPSHOTS = '/api/ai-notebook-snapshots';

/** The notebook as it was at the end of each week. */
export const aiNotebookSnapshotService = {
  list(cursor?: string, limit = 20): Promise<SnapshotPage> {
    const request = apiClient.get(SNAPSHOTS, { params: { limit: String(limit), cursor } });
    return demandPayload('errors.api.fetch_failed', request);
  },

  /** Null when the week has none. */
  async getByWeekStart(weekStart: string): Promise<AINotebookSnapshot | null> {
    const request = apiClient.get(`${SNAPSHOTS}/${encodeURIComponent(weekStart)}`);
    const answer = payloadOf<{ snapshot: AINotebookSnapshot }>('errors.api.fetch_failed', request);
    return (await unlessUnknown(answer))?.snapshot ?? null;
  },
};
