import isEqual from 'fast-deep-equal';

type List = readonly (number | string)[];

/** A list that was changed from `before` to `after`, with what other devices have added and taken out meanwhile. */
export function withOtherEdits<Item>(
  before: readonly Item[],
  after: readonly Item[],
  now: readonly Item[],
): Item[] {
  const own = after.filter((item) => now.includes(item) || !before.includes(item));
  return [...own, ...now.filter((item) => !before.includes(item) && !after.includes(item))];
}

/**
 * What an edit says of a record as it stands by now. `now` holds the lists to which each device adds, such as days: of
 * these only that counts which was added or taken out since `before`.
 */
export function editOver<Changes extends object>(
  changes: Changes,
  before: Partial<Changes>,
  now: Partial<Changes>,
): Changes {
  const names = Object.keys(now) as (keyof Changes)[];
  const edited = names
    .filter((name) => changes[name] && before[name])
    .map((name) => [name, listOver(before[name] as List, changes[name] as List, (now[name] ?? []) as List)]);
  return { ...changes, ...Object.fromEntries(edited) };
}

function listOver(before: List, after: List, now: List): List {
  // An empty one means something of its own, such as every day.
  if (isEqual(before, now) || [before, after, now].some(({ length }) => length === 0)) return after;
  const edited = withOtherEdits(before, after, now);
  return edited.length > 0 ? edited.sort((a, b) => (a < b ? -1 : 1)) : after;
}
