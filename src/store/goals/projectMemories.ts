import type { ProjectMemory } from '@/domain/goals/projectMemory';
import { userStore } from '@/store/userStore';

interface ProjectMemories {
  /** What was read of the projects' memories, by the projects' ids. */
  memories: Record<number, ProjectMemory>;
}

export const useProjectMemories = userStore<ProjectMemories>(() => ({ memories: {} }), {
  name: 'project-memory-store',
  fields: ['memories'],
});

export function keepProjectMemory(projectId: number, memory: ProjectMemory | null): void {
  useProjectMemories.setState(({ memories: { [projectId]: _, ...others } }) => ({
    memories: memory ? { ...others, [projectId]: memory } : others,
  }));
}
