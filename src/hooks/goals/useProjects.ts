import { useCallback, useEffect, useMemo, useState } from 'react';
import { getProjects } from '@/services/projectService';
import { useProjectListStore } from '@/store/goals/projectList';

/** The user's projects, the last changed first, and fetched anew; `isLoading` while there is nothing to show yet. */
export function useProjects() {
  const held = useProjectListStore((state) => state.projects);
  const [isFetching, setIsFetching] = useState(true);

  /** Answers whether it brought the newest state. */
  const refresh = useCallback(async (): Promise<boolean> => {
    setIsFetching(true);
    const isDone = await loadProjects();
    setIsFetching(false);
    return isDone;
  }, []);
  useEffect(() => {
    void refresh();
  }, [refresh]);

  const projects = useMemo(
    () => [...held].sort((a, b) => Date.parse(b.updatedAt) - Date.parse(a.updatedAt)),
    [held],
  );
  return { projects, isFetching, isLoading: isFetching && held.length === 0, refresh };
}

async function loadProjects(): Promise<boolean> {
  try {
    useProjectListStore.getState().setProjects(await getProjects());
    return true;
  } catch (error) {
    console.log('[Projects] Failed to load:', error instanceof Error ? error.message : error);
    return false;
  }
}
