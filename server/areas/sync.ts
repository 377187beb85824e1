import { z } from 'zod';
import type { SyncOperationResult } from '../../src/domain/sync/syncWire';
import { clock } from '../../src/platform/clock';
import type { Area } from '../core/area';
import { changeClock } from '../core/changeClock';
import { endpoint, Refusal, refuse } from '../core/endpoint';
import { inPieces } from '../core/inPieces';
import { instant, listOf } from '../core/input';
import type { PushCall } from '../core/recordSync';
import { DELETED_RECORDS } from '../core/recordTables';

const REMEMBERED_MS = 90 * 86_400_000;

type Results = Record<string, SyncOperationResult & { error?: string }>;

const operationSchema = z.object({
  type: z.enum(['create', 'update', 'delete']),
  entity: z.string(),
  entityId: z.string().min(1),
  data: z.looseObject({}).default({}),
  clientUpdatedAt: instant,
});

/** Devices ask what is new in all areas, and send what they did in the meantime. */
export const syncOf = (areas: Area[]): Area => ({
  name: 'sync',
  migrations: [
    `CREATE TABLE change_clock (now INTEGER NOT NULL) STRICT;
    INSERT INTO change_clock VALUES (0);
    CREATE TABLE sync_operations (
      user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE,
      id TEXT NOT NULL, result TEXT NOT NULL, at INTEGER NOT NULL, PRIMARY KEY (user_id, id)
    ) STRICT;
    CREATE INDEX sync_operations_at ON sync_operations (at)`,
    DELETED_RECORDS,
  ],
  endpoints(service) {
    const { db } = service;
    const tick = changeClock(db);
    const pullers = areas.flatMap((area) => Object.entries(area.pullers?.(service) ?? {}));
    const pushers = new Map(areas.flatMap((area) => Object.entries(area.pushers?.(service) ?? {})));
    const findResult = db.prepare<[string, string], string>(
      'SELECT result FROM sync_operations WHERE user_id = ? AND id = ?',
    );
    const saveResult = db.prepare('INSERT INTO sync_operations VALUES (?, ?, ?, ?)');
    const forgetResults = db.prepare('DELETE FROM sync_operations WHERE at < ?');

    function apply(call: PushCall, id: string, input: unknown): SyncOperationResult {
      const { data: operation, error } = operationSchema.safeParse(input);
      const pusher = pushers.get(operation?.entity ?? '');
      if (!operation || !pusher) throw refuse(400, error?.issues[0]?.message ?? 'Unknown kind of record');
      const known = findResult.pluck().get(call.user.id, id);
      if (known) {
        pusher.onRepeated?.(call.user.id, operation);
        return JSON.parse(known);
      }
      const result = pusher.apply(call, operation);
      saveResult.run(call.user.id, id, JSON.stringify(result), clock.now());
      return result;
    }

    /** Each of them is stored with its result, so that a push which was cut off goes on where it ended. */
    function* applyEach(call: PushCall, operations: { id: string }[], results: Results) {
      const step = db.transaction((operation: { id: string }) => {
        if (!service.auth.hasSession(call.user.sessionId)) throw refuse(401, 'UNAUTHORIZED');
        try {
          results[operation.id] = db.transaction(apply)(call, operation.id, operation);
        } catch (error) {
          // What is only too much at a time comes again.
          if (error instanceof Refusal && error.status === 503) throw error;
          // One bad change must not hold up the others.
          results[operation.id] = { status: 'refused', error: tell(error) };
        }
      });
      yield forgetResults.run(clock.now() - REMEMBERED_MS);
      for (const operation of operations) yield step.immediate(operation);
    }

    function tell(error: unknown): string {
      if (error instanceof Refusal) return error.error;
      if (error instanceof z.ZodError) return z.prettifyError(error);
      service.settings.log(`✗ /api/sync/push: ${error instanceof Error ? error.stack : error}`);
      return 'Something went wrong on the service';
    }

    return [
      endpoint({
        method: 'GET',
        path: '/api/sync/changes',
        query: z.object({
          since: instant,
          types: z.string().optional(),
          taskCursor: z.string().optional(),
          focusCursor: z.string().optional(),
        }),
        handle({ user, query: { since, types, taskCursor, focusCursor }, serviceUrl }) {
          const serverTime = new Date(tick()).toISOString();
          const cursors: Record<string, string | undefined> = { tasks: taskCursor, focus: focusCursor };
          const asked = pullers.filter(([type]) => !types || types.split(',').includes(type));
          const changes = asked.map(([type, pull]) => [
            type,
            pull({ userId: user.id, since, cursor: cursors[type], serviceUrl }),
          ]);
          return { serverTime, changes: Object.fromEntries(changes) };
        },
      }),

      endpoint({
        method: 'POST',
        path: '/api/sync/push',
        body: z.object({ operations: listOf(z.looseObject({ id: z.string().min(1).max(100) })) }),
        // Hundreds of changes may take seconds, so others are answered in between.
        async prepare(call) {
          const results: Results = {};
          await inPieces(db, applyEach(call, call.body.operations, results));
          return results;
        },
        handle: ({ prepared }) => ({ results: prepared }),
      }),
    ];
  },
});
