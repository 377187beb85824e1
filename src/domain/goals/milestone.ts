import type { SimpleRecord } from '@/domain/records/recordWrites';

export interface MilestoneInput {
  projectId: number;
  title: string;
  /** COMPLETED or IN_PROGRESS; all others have yet to begin. */
  status: string;
  targetDate: string | null;
  completedAt: string | null;
}

/** What is reached on the way to the end of a project. */
export interface Milestone extends SimpleRecord, MilestoneInput {}
