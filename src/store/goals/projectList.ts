import type { Project } from '@/domain/goals/project';
import { userStore } from '@/store/userStore';

interface ProjectListState {
  projects: Project[];
  /** The service has said in this run of the app which there are. */
  isInitialized: boolean;
  setProjects(projects: Project[]): void;
}

export const useProjectListStore = userStore<ProjectListState>(
  (set) => ({
    projects: [],
    isInitialized: false,
    setProjects: (projects) => set({ projects, isInitialized: true }),
  }),
  { name: 'project-list-store', fields: ['projects'] },
);
