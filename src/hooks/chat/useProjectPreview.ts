import { useEffect, useState } from 'react';
import { getProjects } from '@/services/projectService';
import { useProjectListStore } from '@/store/projectList';

/** The user's projects, the last changed first, and fetched anew; `isLoading` while there is nothing to show yet. */
export function useProjectPreview() {
  const held = useProjectListStore((state) => state.projects);
  const [isFetching, setIsFetching] = useState(true);

  useEffect(() => {
    getProjects()
      .then(useProjectListStore.getState().setProjects)
      .catch((error) => console.log('[ConversationDrawer] Failed to load projects:', error?.message))
      .finally(() => setIsFetching(false));
  }, []);

  const projects = [...held].sort((a, b) => Date.parse(b.updatedAt) - Date.parse(a.updatedAt));
  return { projects, isLoading: isFetching && held.length === 0 };
}
