import { useCallback } from 'react';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { getProjectMemory } from '@/services/goals/projectApi';
import { keepProjectMemory, useProjectMemories } from '@/store/goals/projectMemories';
import { usersWork } from '@/sync/usersWork';

/** What the assistant has made of a project; what was read before shows at once. */
export function useProjectMemory(projectId: number) {
  const memory = useProjectMemories(({ memories }) => memories[projectId]);
  const load = useFirstLoad(
    useCallback(async () => {
      // The service has yet to hear of a project that was made here.
      if (projectId < 0) return;
      const isStillThere = usersWork();
      const news = await getProjectMemory(projectId);
      if (isStillThere()) keepProjectMemory(projectId, news);
    }, [projectId]),
    memory !== undefined,
  );
  return { memory, ...load };
}
