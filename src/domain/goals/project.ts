import type { SimpleRecord } from '@/domain/records/recordWrites';
import type { Task } from '@/domain/tasks/task';
import type { Progress } from './goal';

/** What the user enters of a project. */
export interface ProjectInput {
  title: string;
  description: string | null;
  icon: string;
  /** "#" and six hexadecimal digits. */
  color: string;
  goalId: number | null;
  /** Only its day counts. */
  dueDate: string | null;
}

export type ProjectChanges = Partial<ProjectInput & { status: string }>;

/** Something larger that tasks belong to. */
export interface Project extends SimpleRecord, ProjectInput, Progress {
  /** COMPLETED and CANCELLED ones are closed. */
  status: string;
  updatedAt: string;
  goal?: { id: number; title: string };
  taskCount?: number;
  completedTasks?: number;
  totalFocusSec?: number;
  /** Only the answer for a single project brings them. */
  tasks?: ProjectTaskSummary[];
}

/** A task as the service tells it with its project. */
export interface ProjectTaskSummary
  extends Pick<Task, 'id' | 'title' | 'description' | 'completedAt' | 'createdAt' | 'updatedAt'> {
  userId?: string;
  status: string;
  priority: string;
  due_at: string | null;
  start_at: string | null;
  projectId: number | null;
  parentId: number | null;
  isRecurrenceTemplate?: boolean;
  recurrenceMasterId?: number | null;
}

export const isOpenProject = ({ status }: Pick<Project, 'status'>): boolean =>
  status !== 'COMPLETED' && status !== 'CANCELLED';

/** Whole hours of focus; halves count as one. */
export const focusHours = ({ totalFocusSec = 0 }: Pick<Project, 'totalFocusSec'>): number =>
  Math.round(totalFocusSec / 3600);
