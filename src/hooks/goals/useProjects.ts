import { useEffect, useMemo } from 'react';
import type { Project } from '@/domain/goals/project';
import { sortedBy } from '@/domain/records/sortedBy';
import { useHeldRecords } from '@/hooks/shell/useRecordList';
import { projects } from '@/sync/goals/projects';

/** The user's projects, the last changed first, and fetched anew when a screen begins to show them. */
export function useProjects() {
  const { records, fetch, ...load } = useHeldRecords(projects);
  useEffect(() => {
    void fetch();
  }, [fetch]);
  const lastChangedFirst = useMemo(
    () => sortedBy<Project>(records, ({ updatedAt }) => [-Date.parse(updatedAt)]),
    [records],
  );
  return { ...load, projects: lastChangedFirst, fetch };
}
