import { useCallback } from 'react';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { getProjectMemory } from '@/services/goals/projectApi';
import { keepProjectMemory, useProjectMemories } from '@/store/goals/projectMemories';

/** What the assistant has made of a project; what was read before shows at once. */
export function useProjectMemory(projectId: number) {
  const memory = useProjectMemories(({ memories }) => memories[projectId]);
  const load = useFirstLoad(
    useCallback(async () => {
      // The service has yet to hear of a project that was made here.
      if (projectId < 0) return;
      keepProjectMemory(projectId, await getProjectMemory(projectId));
    }, [projectId]),
    memory !== undefined,
  );
  return { memory, ...load };
}
