import type { Goal } from './goal';
import type { Project } from './project';

const stamps = { createdAt: '2024-05-01T08:00:00.000Z', updatedAt: '2024-05-01T08:00:00.000Z' };

/** A plain goal for tests, as the service would send it. */
export const makeGoal = (fields: Partial<Goal> = {}): Goal => ({
  id: 1,
  title: `Goal ${fields.id ?? 1}`,
  description: null,
  icon: 'target',
  color: '#4A90E2',
  category: null,
  targetDate: null,
  status: 'ACTIVE',
  progress: 0,
  ...stamps,
  ...fields,
});

/** The same of a project. */
export const makeProject = (fields: Partial<Project> = {}): Project => ({
  id: 1,
  title: `Project ${fields.id ?? 1}`,
  description: null,
  icon: 'folder',
  color: '#50C878',
  goalId: null,
  dueDate: null,
  status: 'ACTIVE',
  progress: 0,
  ...stamps,
  ...fields,
});
