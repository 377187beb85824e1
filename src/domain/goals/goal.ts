import type { SimpleRecord } from '@/domain/records/recordWrites';

export type GoalStatus = 'ACTIVE' | 'PAUSED' | 'COMPLETED' | 'ABANDONED';

/** What the user enters of a goal. */
export interface GoalInput {
  title: string;
  description: string | null;
  icon: string;
  /** "#" and six hexadecimal digits. */
  color: string;
  /** One of `GOAL_CATEGORIES`, or what another version of the app has stored. */
  category: string | null;
  /** Only its day counts. */
  targetDate: string | null;
}

export type GoalChanges = Partial<GoalInput & { status: GoalStatus }>;

/** Something large that projects lead to. */
export interface Goal extends SimpleRecord, GoalInput, Progress {
  status: GoalStatus;
  projectCount?: number;
}

/** How far a goal or a project is, as the service reckons it, in percent. */
export interface Progress {
  progress: number;
  /** Null when there is nothing to show; it counts before `progress`. */
  calculatedProgress?: number | null;
}

export const displayProgress = ({ progress, calculatedProgress }: Progress): number | null =>
  calculatedProgress === undefined ? progress : calculatedProgress;

export const GOAL_CATEGORIES = [
  'career',
  'health',
  'finance',
  'personal',
  'learning',
  'relationships',
  'travel',
  'creative',
] as const;

/** The longest that the service takes. */
export const TITLE_LENGTH = 200;
export const DESCRIPTION_LENGTH = 5000;

export const isOpenGoal = ({ status }: Pick<Goal, 'status'>): boolean =>
  status === 'ACTIVE' || status === 'PAUSED';
