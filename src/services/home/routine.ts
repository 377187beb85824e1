import type { RoutineAnchor, RoutineAnchorInput, RoutineTemplate } from '@/domain/home/routine';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';
import type { NewRecord } from '@/services/http/recordApi';

const PATH = '/api/routine';

export const getTemplates = (): Promise<RoutineTemplate[]> =>
  demandPayload('errors.api.fetch_failed', apiClient.get(`${PATH}/templates`));

export const createTemplate = (
  input: Pick<RoutineTemplate, 'name' | 'isDefault' | 'activeDays'>,
  options: RequestOptions,
): Promise<RoutineTemplate> =>
  demandPayload('errors.api.create_failed', apiClient.post(`${PATH}/templates`, input, options));

export const createAnchor = (
  templateId: number,
  input: NewRecord<RoutineAnchorInput>,
  options: RequestOptions,
): Promise<RoutineAnchor> =>
  demandPayload(
    'errors.api.create_failed',
    apiClient.post(`${PATH}/templates/${templateId}/anchors`, input, options),
  );

export const updateAnchor = (id: number, input: RoutineAnchorInput): Promise<RoutineAnchor> =>
  demandPayload('errors.api.update_failed', apiClient.put(`${PATH}/anchors/${id}`, input));

export const deleteAnchor = (id: number): Promise<unknown> =>
  payloadOf('errors.api.delete_failed', apiClient.delete(`${PATH}/anchors/${id}`));
