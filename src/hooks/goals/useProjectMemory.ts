import { useCallback, useState } from 'react';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { getProjectMemory } from '@/services/goals/projectApi';
import { keepProjectMemory, useProjectMemories } from '@/store/goals/projectMemories';
import { usersWork } from '@/sync/usersWork';

/** What the assistant has made of a project; what was read before shows at once. */
export function useProjectMemory(projectId: number) {
  const memory = useProjectMemories(({ memories }) => memories[projectId]);
  const [isAnswered, setIsAnswered] = useState(false);
  const load = useFirstLoad(
    useCallback(async () => {
      // The service has yet to hear of a project that was made here.
      if (projectId > 0) {
        const isStillThere = usersWork();
        const news = await getProjectMemory(projectId);
        if (isStillThere()) keepProjectMemory(projectId, news);
      }
      setIsAnswered(true);
    }, [projectId]),
    isAnswered || memory !== undefined,
  );
  return { memory, ...load };
}
