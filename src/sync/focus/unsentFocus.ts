import { useFocusStore } from '@/store/focus/focus';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';
import { whenReadBack } from '@/sync/readBack';
import { requestQueue } from '@/sync/requestQueue';
import { FOCUS_EDIT_LINE, showQueuedEdits } from './focusRecordEdit';
import { FOCUS_LINE } from './focusSteps';

/**
 * Queues once more what the device holds as unconfirmed though nothing waits to be sent: the app may have ended between
 * two saves. The service knows by their starts what it has taken already.
 */
export async function queueUnsentFocus(): Promise<void> {
  await whenReadBack(useFocusHistoryStore);
  showQueuedEdits();
  const queue = requestQueue.getSnapshot();
  const { activeSession: held, timeOffset } = useFocusStore.getState();
  if (held && held.id < 0 && !queue.some(({ payload }) => payload.startedAt === held.startedAt)) {
    const { mode, startedAt, plannedDurationSec, taskId, habitId } = held;
    const optional = {
      plannedDurationSec: plannedDurationSec ?? undefined,
      taskId: taskId ?? undefined,
      habitId: habitId ?? undefined,
    };
    await requestQueue.enqueue('focus_start', { mode, startedAt, timeOffset, ...optional }, FOCUS_LINE);
  }
  for (const record of useFocusHistoryStore.getState().records) {
    const { id: sessionId, mode, elapsedSec, createdAt: startedAt, _pendingUpdateId: updateId } = record;
    const isWaiting = queue.some(({ payload }) => payload.updateId === updateId);
    if (!record._isOptimistic || !updateId || isWaiting) continue;
    const isKnown = sessionId > 0;
    const summary = record.summary ?? undefined;
    const finish = {
      sessionId,
      mode,
      startedAt,
      finishedAt: record.finishedAt ?? startedAt,
      elapsedSec,
      summary,
      taskId: record.task?.id,
      habitId: record.habit?.id,
      timeOffset,
      // One that the service knows may also have been edited since.
      updateId: isKnown ? '' : updateId,
    };
    await requestQueue.enqueue('focus_finish', finish, FOCUS_LINE);
    if (isKnown) {
      const updates = { elapsedSec, summary };
      await requestQueue.enqueue('focus_history_update', { sessionId, updates, updateId }, FOCUS_EDIT_LINE);
    }
  }
}
