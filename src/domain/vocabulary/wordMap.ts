/** Turns lists of words, each under the name they all stand for, into one map from word to name. */
export function wordMap<Name extends string>(
  lists: Partial<Record<Name, string>>,
): ReadonlyMap<string, Name> {
  const map = new Map<string, Name>();
  for (const name of Object.keys(lists) as Name[]) {
    for (const word of lists[name]?.split(',') ?? []) map.set(word.trim(), name);
  }
  return map;
}
