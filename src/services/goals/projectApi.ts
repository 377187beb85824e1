import type { Project, ProjectChanges, ProjectInput, ProjectTaskSummary } from '@/domain/goals/project';
import type { ProjectMemory } from '@/domain/goals/projectMemory';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';
import { recordApi } from '@/services/http/recordApi';
import { unlessUnknown } from '@/services/http/unlessUnknown';

const PATH = '/api/projects';

export const projectApi = recordApi<Project, ProjectInput, ProjectChanges>(PATH);

/** Null as long as there is none. */
export async function getProjectMemory(projectId: number): Promise<ProjectMemory | null> {
  const request = apiClient.get(`${PATH}/${projectId}/memory`);
  const answer = demandPayload<{ memory?: ProjectMemory }>('errors.api.fetch_failed', request);
  return (await unlessUnknown(answer))?.memory ?? null;
}

/** How many projects there are of each status; its shape is the service's. */
export const getProjectStats = (): Promise<object> =>
  demandPayload('errors.stats_load_failed', apiClient.get(`${PATH}/stats`));

export const getProjectTasks = (projectId: number): Promise<ProjectTaskSummary[]> =>
  demandPayload('errors.api.fetch_failed', apiClient.get(`${PATH}/${projectId}/tasks`));

export const addTaskToProject = (projectId: number, taskId: number): Promise<unknown> =>
  payloadOf('errors.api.update_failed', apiClient.post(`${PATH}/${projectId}/tasks/${taskId}`));

export async function removeTaskFromProject(projectId: number, taskId: number): Promise<void> {
  await payloadOf('errors.api.update_failed', apiClient.delete(`${PATH}/${projectId}/tasks/${taskId}`));
}
