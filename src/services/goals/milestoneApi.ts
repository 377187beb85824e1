import type { Milestone, MilestoneInput } from '@/domain/goals/milestone';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';
import { recordApi } from '@/services/http/recordApi';

const ofProject = (projectId: number) => `/api/projects/${projectId}/milestones`;

const api = recordApi<Milestone, MilestoneInput>('/api/milestones');

export const milestoneApi: typeof api = {
  ...api,
  create: ({ projectId, ...input }, options) =>
    demandPayload('errors.api.create_failed', apiClient.post(ofProject(projectId), input, options)),
};

export const getMilestones = (projectId: number): Promise<Milestone[]> =>
  demandPayload('errors.milestones_load_failed', apiClient.get(ofProject(projectId)));
