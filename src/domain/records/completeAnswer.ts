import { getClientTimestamp, getServerTimestamp, type Stamped } from './changeTimes';

interface HeldRecord extends Stamped {
  id: number;
  /** Changed on this device and not confirmed by the service yet. */
  _isOptimistic?: boolean;
}

/**
 * What a complete answer of the service changes: it replaces what the device held when it asked. What was changed here
 * or came by a pull since then is newer than the answer and stays, and what went since then stays away.
 */
export function compareWithAnswer<R extends HeldRecord>(
  answer: readonly R[],
  whenAsked: readonly R[],
  now: readonly R[],
): { news: R[]; gone: R[] } {
  const [named, before, held] = [answer, whenAsked, now].map(
    (records) => new Map(records.map((record) => [record.id, record])),
  ) as [Map<number, R>, Map<number, R>, Map<number, R>];
  const news = answer.filter((record) => {
    const current = held.get(record.id);
    if (current) return getServerTimestamp(record) >= getServerTimestamp(current);
    return getServerTimestamp(record) > getServerTimestamp(before.get(record.id)) || !before.has(record.id);
  });
  const gone = whenAsked.filter((record) => {
    const current = held.get(record.id);
    return !!current && !named.has(record.id) && isSameVersion(record, current);
  });
  return { news, gone };
}

/** The list that a complete answer leaves; `merge` lays a record of it over the one that is held. */
export function listAfterAnswer<R extends HeldRecord>(
  answer: readonly R[],
  whenAsked: readonly R[],
  now: readonly R[],
  merge: (held: R, served: R) => R,
): R[] {
  const { news, gone } = compareWithAnswer(answer, whenAsked, now);
  const replaced = new Set([...news, ...gone].map(({ id }) => id));
  const held = new Map(now.map((record) => [record.id, record]));
  return [
    ...now.filter(({ id }) => !replaced.has(id)),
    ...news.map((record) => {
      const current = held.get(record.id);
      return current ? merge(current, record) : record;
    }),
  ];
}

/** What the service has not confirmed is no version that it could have dropped. */
const isSameVersion = (before: HeldRecord, current: HeldRecord) =>
  !before._isOptimistic &&
  !current._isOptimistic &&
  getServerTimestamp(before) === getServerTimestamp(current) &&
  getClientTimestamp(before) === getClientTimestamp(current);
