import { TIMER_CONFIGS } from '@/domain/focus/focusRecords';
import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';
import { focusNews } from '@/sync/focus/focusNews';
import { focusTarget } from '@/sync/focus/focusTarget';
import { focusTimerActions } from '@/sync/focus/focusTimerActions';
import type { FocusActions, FocusStoreState } from './focusState';

/**
 * The focus timer. What the user does counts at once, by the service's clock as this device knows it. `sync/focus`
 * tells the service, each step with the time at which it was made, and takes over what other devices do, unless this
 * one still has something to tell. So whoever shows the timer only reads this store and calls its actions; the figures
 * are made of `focusHistory`.
 *
 * Each device whose countdown is up tells of it and asks what was done, whichever was first to end the session;
 * `unanswered` says whether that is still to be asked. Phones without the app in front hear of it from the service.
 *
 * The timer beats at the device's whole seconds (`eachSecond`), as its clock does, so that hand and digits move
 * together; of a screen only the `ZenClock` is drawn anew with them.
 */
export const useFocusStore = userStore<FocusStoreState>((set, get) => ({
  timerState: 'idle',
  currentMode: 'focus',
  timeLeft: TIMER_CONFIGS.focus.duration,
  activeSession: null,
  unanswered: null,
  question: undefined,
  currentTask: null,
  currentHabit: null,
  focusTarget: { type: 'none' },
  focusTargetRevision: 0,
  isTargetUntold: false,
  serverNow: clock.now(),
  timeOffset: 0,
  completionHandled: false,
  subtaskRefreshTrigger: 0,
  isConnected: false,
  isRestoring: false,
  isOperating: false,
  activeSessionConflictAt: null,
  lastSyncedServerNow: 0,
  isBehind: false,
  lastHttpActionAt: 0,
  actions: { ...focusTimerActions(set, get), ...focusTarget(set, get), ...focusNews(set, get) },
}));

export const useFocusActions = (): FocusActions => useFocusStore((state) => state.actions);
