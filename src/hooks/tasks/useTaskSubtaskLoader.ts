import { cacheSubtasksFromTasks, loadAllSubtasks } from '@/sync/tasks/loadSubtasks';

const loader = { cacheSubtasksFromTasks, loadAllSubtasks };

/** Fills the checklists of many tasks. */
export const useTaskSubtaskLoader = () => loader;
