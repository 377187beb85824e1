/** The figures of the statistics cards. */
export interface TaskStatsSummary {
  total: number;
  completed: number;
  pending: number;
  inProgress: number;
  cancelled: number;
  /** Whole percent. */
  completionRate: number;
  thisWeekCompleted: number;
  thisWeekTotal: number;
  todayTasksCount: number;
}

/** A share in whole percent; nothing of nothing is 0. */
export const percentOf = (part: number, whole: number): number =>
  whole > 0 ? Math.round((part / whole) * 100) : 0;
