/*
 * Turns a finished session into a report for the assistant, and that report into flat text
 * parameters for a route. Parts that don't apply to the session are left out of both instead of
 * being sent empty. The parameters are derived from the report alone, so both tell the same.
 */
import type { FocusHabitRef, FocusTask } from '@/domain/focus/focusRecords';
import type { SubtaskCount, Task } from '@/domain/tasks/task';
import type { FocusCompletionPayload } from '@/services/chat/screenTypes';

/** Some of them are known with their counted steps. */
export type ReportedTask = Pick<FocusTask, 'id' | 'title'> & { _count?: SubtaskCount };

interface CompletedWork {
  title: string;
  summary: string;
  seconds: number;
  task: ReportedTask | null;
  habit: Pick<FocusHabitRef, 'id' | 'title'> | null;
  /**
   * Only its step counts are read here.
   */
  fullTaskDetail: Task | null;
  currentSubtask: Task | null;
  allSubtasks: readonly Task[];
}

/** What the assistant hears of a finished session. */
export function completionReport(work: CompletedWork): FocusCompletionPayload {
  const { title, summary, seconds, task, habit, fullTaskDetail, currentSubtask, allSubtasks } = work;
  // Counts from the detail win over those of the task: with 1 of 4 on the task and 2 of 4 in the
  // detail, the report says 2 of 4. Without either both are 0, and the progress is left out below.
  const { subTasks: total = 0, completedSubTasks: completed = 0 } = {
    ...task?._count,
    ...fullTaskDetail?._count,
  };
  // A task decides the type even when there is a habit too, but the habit's id and title are still
  // added.
  return {
    focusType: task ? 'task' : habit ? 'habit' : 'none',
    taskTitle: title,
    userSummary: summary,
    focusDurationInSeconds: seconds,
    ...(task && { taskId: task.id }),
    ...(habit && { habitId: habit.id, habitTitle: habit.title }),
    ...(currentSubtask && { currentSubtask: currentSubtask.title }),
    ...(total > 0 && { subtaskProgress: { total, completed } }),
    ...(allSubtasks.length > 0 && {
      subtasks: allSubtasks.map((subtask) => ({ title: subtask.title, status: subtask.status })),
    }),
  };
}

/** The same as parameters of the chat's route, which carry no lists. */
export function reportParams(report: FocusCompletionPayload, payloadId: string): Record<string, string> {
  // The user's summary isn't passed on as a parameter either.
  const { taskTitle, focusDurationInSeconds, focusType, subtaskProgress } = report;
  const optional = {
    taskId: report.taskId,
    habitId: report.habitId,
    habitTitle: report.habitTitle,
    currentSubtask: report.currentSubtask,
    completedSubtasks: subtaskProgress?.completed,
    totalSubtasks: subtaskProgress?.total,
  };
  // Only undefined and empty text are dropped, so a count of 0 stays: with none of 3 steps done,
  // `completedSubtasks` is '0'.
  const given = Object.entries(optional).filter(([, value]) => value !== undefined && value !== '');
  return {
    action: 'showFocusCompletion',
    payloadId,
    taskTitle,
    focusDuration: String(focusDurationInSeconds),
    focusType,
    ...Object.fromEntries(given.map(([name, value]) => [name, String(value)])),
  };
}
