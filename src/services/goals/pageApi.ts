import type { Page, PagePatch } from '@/domain/goals/page';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

/** How many pages somebody may have; a limit that is no finite number is none. */
export interface PageLimit {
  used: number;
  limit: number | null;
}

const PATH = '/api/pages';

export const fetchPages = (): Promise<{ pages: Page[]; limit: PageLimit }> =>
  demandPayload('pages.load_failed', apiClient.get(PATH, { params: { includeArchived: true } }));

export const fetchPage = (id: number): Promise<Page> =>
  demandPayload('pages.load_failed', apiClient.get(`${PATH}/${id}`));

/** Refused with 409 when the page has another version by now. */
export const patchPage = (
  id: number,
  body: PagePatch & { expectedVersion?: number },
  options: RequestOptions,
): Promise<Page> =>
  demandPayload('errors.api.update_failed', apiClient.patch(`${PATH}/${id}`, body, options));

export const deletePageRemote = (id: number, options: RequestOptions): Promise<unknown> =>
  payloadOf('errors.api.delete_failed', apiClient.delete(`${PATH}/${id}`, options));
