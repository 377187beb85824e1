import type { Project } from '@/domain/goals/project';
import { apiClient } from './http/apiClient';
import { demandPayload } from './http/payloadOf';

export const getProjects = (): Promise<Project[]> =>
  demandPayload<Project[]>('errors.api.fetch_failed', apiClient.get('/api/projects'));
