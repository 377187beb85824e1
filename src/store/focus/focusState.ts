import type {
  FocusContext,
  FocusHabitRef,
  FocusMode,
  FocusSession,
  FocusTarget,
  FocusTask,
} from '@/domain/focus/focusRecords';
import type { FocusUpdateEvent } from '@/domain/socket/protocol';
import type { CachedFocusContext } from '@/services/focus/focusContextStorage';

export type FocusTimerState = 'idle' | 'running' | 'paused' | 'completed';

/** What the focus timer shows, and what it runs for. Times are milliseconds. */
export interface FocusStoreState {
  timerState: FocusTimerState;
  /** The mode shown, and that of the next start. */
  currentMode: FocusMode;
  /**
   * What the clock shows, in seconds: the rest of a countdown, or how long a countup has run. While the timer is idle
   * it is the length of the next session; 0 stands for the mode's own.
   */
  timeLeft: number;
  /** The running or paused session; null right after its end. */
  activeSession: FocusSession | null;
  /** The last session, once it has ended and until somebody has said what was done or begun another one, anywhere. */
  unanswered: FocusSession | null;
  /** What this device asks about, or has yet to: it is asked again after a restart. Undefined until it was read back. */
  question: FocusQuestion | null | undefined;
  currentTask: FocusTask | null;
  currentHabit: FocusHabitRef | null;
  /** Always made of the two above. */
  focusTarget: FocusTarget;
  /** Raised by every change of the target that was made on this device. */
  focusTargetRevision: number;
  /** The service hears of the target only with the next start, so what it tells of none or another is no news. */
  isTargetUntold: boolean;
  /** The service's clock when it was last heard of. */
  serverNow: number;
  /** How far this device's clock is ahead of the service's. */
  timeOffset: number;
  /** The current session's end has been dealt with, so the clock raises no other one. */
  completionHandled: boolean;
  /** Asks screens to load the focused task's steps again, by a new time. */
  subtaskRefreshTrigger: number;
  isConnected: boolean;
  isRestoring: boolean;
  /** A chosen task is on its way to the service. */
  isOperating: boolean;
  /** When a start met another session that runs, until somebody has been told. */
  activeSessionConflictAt: number | null;
  /** The service's clock in its last direct answer; older pushes are no news. */
  lastSyncedServerNow: number;
  /** Something that the service told was left out; it is asked again once this device has told all of its own. */
  isBehind: boolean;
  /** When the user last started, paused, resumed or finished here: pushes right after it may be older. */
  lastHttpActionAt: number;
  actions: FocusActions;
}

/** Which session somebody is asked about, and how long it was. */
export interface FocusQuestion {
  startedAt: string;
  seconds: number;
}

export type FocusActions = FocusTimerActions & FocusTargetActions & FocusNewsActions;

export interface FocusTimerActions {
  setTimerState(timerState: FocusTimerState): void;
  /** Goes to the mode's own length; the session that runs stays. */
  setCurrentMode(mode: FocusMode): void;
  setCurrentTask(task: FocusTask | null): void;
  setIsConnected(isConnected: boolean): void;
  setIsRestoring(isRestoring: boolean): void;
  /** Resumes a paused session, reports a conflict with a running one, or starts the chosen length. */
  startTimer(): Promise<void>;
  pauseTimer(): Promise<void>;
  /** Ends the session here at once, and tells the service when it can. Fails when there is none. */
  finishTimer(summary?: string): Promise<FocusContext>;
  /** Ends the session without a trace. It needs the service, and fails with its refusal. */
  resetTimer(): Promise<void>;
  reconcileStartedSession(context: FocusContext, startedAt?: string): void;
  reconcileFinishedSession(context: FocusContext, startedAt: string): void;
  markCompletionHandled(): void;
  /** Null once it was answered. */
  keepQuestion(question: FocusQuestion | null): void;
  reportActiveSessionConflict(): void;
  acknowledgeActiveSessionConflict(): void;
}

export interface FocusTargetActions {
  /**
   * Shown at once, and taken back when the service refuses. It fails, too, when the service can't be reached, but then
   * the choice stays. Null when there was nothing to send.
   */
  selectTask(task: FocusTask | null): Promise<FocusContext | null>;
  selectHabit(habit: FocusHabitRef | null): Promise<FocusContext | null>;
  /** These two stay on the device. */
  clearCurrentTask(): void;
  clearCurrentHabit(): void;
  triggerSubtaskRefresh(): void;
}

export interface FocusNewsActions {
  restoreCachedContext(context: CachedFocusContext): void;
  /** Takes over what the service says, whatever this device still has to tell. */
  adoptContext(context: FocusContext): void;
  /** Takes over what the service says, unless this device knows better. */
  syncWithServer(context: HeldFocusContext, fromSocket?: boolean): void;
  applyFocusUpdate(event: FocusUpdateEvent): void;
  /** Never fails. */
  refreshContext(): Promise<void>;
  /** Brings `timeLeft` up to date, and ends a countdown that has run out. */
  tick(): void;
}

/** A context whose task may be as whole as this device has it. */
export type HeldFocusContext = Omit<FocusContext, 'currentTask'> & { currentTask: FocusTask | null };

export type GetFocus = () => FocusStoreState;
export type SetFocus = (
  changes: Partial<FocusStoreState> | ((state: FocusStoreState) => Partial<FocusStoreState>),
) => void;
