import { z } from 'zod';
import { LONGEST_SESSION_SEC } from '../../../src/domain/focus/sessionTime';
import { pushes } from '../../../src/domain/socket/protocol';
import type { SyncFocusSession } from '../../../src/domain/sync/syncWire';
import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, gone, refuse } from '../../core/endpoint';
import { note, recordId } from '../../core/input';
import type { Puller } from '../../core/recordSync';
import { wallText } from '../../core/wallClock';
import { userDays } from '../tasks/userDay';
import { toSession } from './focusActions';
import { noteAfter } from './noteAfter';
import { habitOf, type StoredSession, sessionStore, taskOf } from './sessionStore';

/** The sessions that were worked, and what their user says of them. */
export function historyEndpoints({ db }: Service): Endpoint[] {
  const store = sessionStore(db);
  const dayOf = userDays(db);
  return [
    endpoint({
      method: 'GET',
      path: '/api/focus/sessions',
      query: z.object({
        taskId: recordId.optional(),
        limit: z.coerce.number().int().min(1).max(500).default(50),
        offset: z.coerce.number().int().min(0).default(0),
        sortBy: z.enum(['finishedAt', 'elapsedSec']).default('finishedAt'),
        sortOrder: z.enum(['asc', 'desc']).default('desc'),
        date: z.iso.date().optional(),
      }),
      handle({ user, query: { taskId, limit, offset, sortBy, sortOrder, date } }) {
        const { zone } = dayOf(user.id);
        const found = store.worked(user.id).filter((session) => {
          const isOfTask = taskId === undefined || taskOf(session)?.id === taskId;
          return isOfTask && (!date || wallText(Date.parse(endOf(session)), zone).startsWith(date));
        });
        if (sortBy === 'elapsedSec') found.sort((a, b) => b.elapsedSec - a.elapsedSec);
        if (sortOrder === 'asc') found.reverse();
        return found.slice(offset, offset + limit).map(toRecord);
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/sessions/:id/save-summary',
      params: z.object({ id: recordId }),
      body: z.object({
        summary: note.nullish(),
        /** What the device had read where it wrote that. */
        summaryWas: note.nullish(),
        elapsedSec: z.int().min(0).optional(),
      }),
      handle({ user, params, body, push }) {
        const session = store.find(user.id, params.id);
        if (!session) throw gone();
        const { elapsedSec = session.elapsedSec } = body;
        // What it holds already may come along with a note.
        if (elapsedSec > LONGEST_SESSION_SEC && elapsedSec !== session.elapsedSec) {
          throw refuse(400, 'A focus session can last 24 hours at most');
        }
        const summary =
          body.summary === undefined
            ? session.summary
            : note.nullable().parse(noteAfter(session.summary, body.summaryWas, body.summary));
        const saved = store.save({ ...session, summary, elapsedSec });
        // Other devices may still ask what was done.
        if (body.summary) {
          push(pushes.focusUpdate, {
            ts: clock.now(),
            payload: { event: 'noted', session: toSession(saved) },
          });
        }
        return { session: toRecord(saved) };
      },
    }),
  ];
}

/** Sessions since a time, the newest change first, in pages: a place in them stays right while others change. */
export function focusPuller({ db, settings }: Service): Puller {
  const store = sessionStore(db);
  return ({ userId, since, cursor }) => {
    const [storedAt = Number.NaN, id = Number.NaN] = cursor?.split('-').map(Number) ?? [Infinity, 0];
    if (Number.isNaN(storedAt + id)) throw refuse(400, 'Unknown cursor');
    const limit = settings.syncPageSize;
    const found = store.changed({ userId, since, storedAt, id, limit: limit + 1 });
    const page = found.slice(0, limit);
    const last = page.at(-1);
    return {
      updated: page.map(toPulled),
      deletedIds: [],
      ...(since === 0 && !cursor && { reset: true }),
      ...(found.length > limit && last && { hasMore: true, nextCursor: `${last.storedAt}-${last.id}` }),
    };
  };
}

const endOf = ({ finishedAt, startedAt }: StoredSession): string => finishedAt ?? startedAt;

function toRecord(session: StoredSession) {
  const { id, mode, elapsedSec, startedAt: createdAt, finishedAt, summary } = session;
  return {
    id,
    mode,
    elapsedSec,
    createdAt,
    finishedAt,
    summary,
    task: taskOf(session),
    habit: habitOf(session),
  };
}

function toPulled(session: StoredSession): SyncFocusSession {
  const { task, habit, ...record } = toRecord(session);
  return {
    ...record,
    status: session.status,
    taskId: task?.id ?? null,
    taskTitle: task?.title ?? null,
    taskCategory: task?.category ?? null,
    taskTags: task?.tags ?? null,
    habitId: habit?.id ?? null,
    habitTitle: habit?.title ?? null,
    habitIcon: habit?.icon ?? null,
    habitColor: habit?.color ?? null,
  };
}
