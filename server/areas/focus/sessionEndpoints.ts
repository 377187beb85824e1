import { z } from 'zod';
import { LONGEST_SESSION_SEC } from '../../../src/domain/focus/sessionTime';
import { type FocusUpdateEvent, pushes } from '../../../src/domain/socket/protocol';
import type { Service } from '../../core/area';
import { type Call, type Endpoint, endpoint, type RequestUser, refuse } from '../../core/endpoint';
import { note } from '../../core/input';
import type { FocusActions } from './focusActions';
import { endClaims } from './tellEnds';

/** As devices write times: they are compared as texts, and the start names the session. */
const time = z.iso.datetime({ precision: 3 });
/** Refused, a clock that went wrong for years would take with it what was worked. */
const seconds = z
  .int()
  .min(0)
  .transform((told) => Math.min(told, LONGEST_SESSION_SEC));
const id = z.int().nullish();

const start = z.object({
  mode: z.enum(['focus', 'shortBreak', 'longBreak', 'countup']),
  startedAt: time,
  plannedDurationSec: seconds.nullish(),
  taskId: id,
  habitId: id,
  at: time.optional(),
});
const step = z.object({ startedAt: time, at: time, elapsedSec: seconds }).partial();
const finish = z.object({
  sessionId: z.int().optional(),
  startedAt: time,
  finishedAt: time,
  lastStateChangeAt: time.optional(),
  elapsedSec: seconds,
  summary: note.optional(),
});

type UserCall = Pick<
  Call<unknown, unknown, unknown, RequestUser>,
  'user' | 'push' | 'clientId' | 'afterwards'
>;

/** What the user works on, and the life of a session. */
export function sessionEndpoints({ db, sockets }: Service, actions: FocusActions): Endpoint[] {
  const claimEnd = endClaims(db);
  const contextOf = ({ user }: UserCall) => actions.context(user.id);

  const answerWith = (
    { push, user }: UserCall,
    event: FocusUpdateEvent['payload']['event'],
    session: ReturnType<FocusActions['pause']>,
  ) => actions.tell({ userId: user.id, push }, event, session);

  function answerChoice(call: UserCall) {
    const context = contextOf(call);
    const { clientId, user } = call;
    call.afterwards(() => sockets.pushToOthers(clientId, user.id, pushes.focusContext, context));
    return context;
  }

  return [
    endpoint({ method: 'GET', path: '/api/focus/context', handle: contextOf }),
    endpoint({
      method: 'GET',
      path: '/api/focus/active',
      handle: (call) => ({ session: contextOf(call).session }),
    }),
    endpoint({
      method: 'PUT',
      path: '/api/focus/current-task',
      body: z.object({ taskId: z.int().nullable(), startedAt: time.optional() }),
      handle(call) {
        const { taskId, startedAt } = call.body;
        if (actions.isLate(call.user.id, startedAt)) return contextOf(call);
        actions.chooseTask(call.user.id, taskId);
        return answerChoice(call);
      },
    }),
    endpoint({
      method: 'PUT',
      path: '/api/focus/current-habit',
      body: z.object({ habitId: z.int().nullable(), startedAt: time.optional() }),
      handle(call) {
        const { habitId, startedAt } = call.body;
        if (actions.isLate(call.user.id, startedAt)) return contextOf(call);
        actions.chooseHabit(call.user.id, habitId);
        return answerChoice(call);
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/start',
      body: start,
      handle(call) {
        const session = actions.start(call.user.id, call.body);
        // Returned, not thrown: what was refused is kept for its end.
        return session
          ? answerWith(call, 'started', session)
          : refuse(409, 'Another focus session is active');
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/pause',
      body: step,
      handle: (call) => answerWith(call, 'paused', actions.pause(call.user.id, call.body)),
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/resume',
      body: step,
      handle: (call) => answerWith(call, 'resumed', actions.resume(call.user.id, call.body)),
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/finish',
      body: finish,
      handle(call) {
        const session = actions.finish(call.user.id, call.body);
        if (session) claimEnd(session, call.user.sessionId);
        return answerWith(call, 'finished', session);
      },
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/reset',
      body: step,
      handle: (call) => answerWith(call, 'reset', actions.drop(call.user.id, call.body)),
    }),
    endpoint({
      method: 'POST',
      path: '/api/focus/cancel',
      body: step,
      handle: (call) => answerWith(call, 'cancelled', actions.drop(call.user.id, call.body)),
    }),
  ];
}
